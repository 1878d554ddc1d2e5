import type { Linkman } from '@vorund/korvo-hr-model/lib/records/person';
import { linkmanEditor, linkmanFields, linkmanGroups } from '../../shared/person/linkmanFields';
import { heldScreens } from './Held/heldScreens';
import { HeldCard } from './HeldCard';

export const linkMans = heldScreens<Linkman>({
  editor: linkmanEditor,
  editRoute: 'SelfPersonLinkMansEntryEdit',
  detailRoute: 'SelfPersonLinkMansDetailEntry',
  groupsOf: () => linkmanGroups,
  titles: { add: '添加联系人', edit: '编辑联系人' },
  newest: 'first',
  draw: (item) => <HeldCard item={item} fields={linkmanFields} hasDetail />,
});
