import type { PersonEdu } from '@vorund/korvo-hr-model/lib/records/person';
import { eduEditor, eduFields } from '../../shared/person/eduFields';
import { heldScreens } from './Held/heldScreens';
import { HeldCard } from './HeldCard';

export const edus = heldScreens<PersonEdu>({
  editor: eduEditor,
  editRoute: 'SelfPersonEduEntryEdit',
  titles: { add: '添加学历教育', edit: '编辑学历教育' },
  what: '学历教育',
  newest: 'first',
  draw: (item) => <HeldCard item={item} fields={eduFields} />,
});
