import { screen } from '../../navigation/screen';

export const selfEntryRoutes = {
  SelfPersonEntry: screen(() => require('./SelfPersonEntry'), '填报个人信息'),
  SelfPersonEduEntry: screen(() => ({ default: require('./edus').edus.list }), '学历教育'),
  SelfPersonEduEntryEdit: screen(() => ({ default: require('./edus').edus.edit })),
  SelfPersonLinkMansEntry: screen(() => ({ default: require('./linkMans').linkMans.list }), '联系人'),
  SelfPersonLinkMansDetailEntry: screen(() => ({ default: require('./linkMans').linkMans.detail }), '联系人'),
  SelfPersonLinkMansEntryEdit: screen(() => ({ default: require('./linkMans').linkMans.edit })),
};
