import type { Linkman } from '@vorund/korvo-hr-model/lib/records/person';
import { isOn } from '../../components/form/flags';
import { linkmanEditor, linkmanFields, linkmanGroups } from '../../shared/person/linkmanFields';
import type { Field } from '../../shared/records/FieldRows';
import { heldScreens } from './Held/heldScreens';
import { HeldCard } from './HeldCard';

const [NAME, PHONE, RELATION] = linkmanFields;
const FIELDS: Field<Linkman>[] = [
  ...[NAME, PHONE, RELATION],
  { title: '是否是主联系人', value: ({ isPrimary }) => (isOn(isPrimary) ? '是' : '否') },
];

export const linkMans = heldScreens<Linkman>({
  editor: linkmanEditor,
  editRoute: 'SelfPersonLinkMansEntryEdit',
  detailRoute: 'SelfPersonLinkMansDetailEntry',
  groupsOf: () => linkmanGroups,
  titles: { add: '添加联系人', edit: '编辑联系人' },
  what: '联系人',
  newest: 'first',
  draw: (item) => <HeldCard item={item} fields={FIELDS} hasDetail />,
});
