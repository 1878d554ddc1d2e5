import { screen } from '../../../navigation/screen';

type Kind = keyof typeof import('./entryScreens');
type Filed = keyof typeof import('./filedScreens');

/** One of the screens that fill in records of a kind. */
const entry = (kind: Kind, page: 'list' | 'detail' | 'edit', title: string) =>
  screen(() => ({ default: require('./entryScreens')[kind][page] }), title);

/** What the company has. */
const filed = (name: Filed, title: string) =>
  screen(() => ({ default: require('./filedScreens')[name] }), title);

export const deductionRoutes = {
  SelfTaxZxfjkc: screen(() => require('./SelfTaxZxfjkc'), '个税专项附加扣除信息'),
  SelfTaxZxfjkcLinkman: filed('spouseRecord', '我的配偶'),
  SelfTaxZxfjkcChild: filed('childList', '我的子女'),
  SelfTaxZxfjkcChildDetail: filed('relativeDetail', '子女'),
  SelfTaxZxfjkcChildEducation: filed('childEducationList', '子女教育支出'),
  SelfTaxZxfjkcChildEducationDetail: filed('childEducationDetail', '教育阶段'),
  SelfTaxZxfjkcElderly: filed('elderly', '赡养老人支出'),
  SelfTaxZxfjkcElderlyDetail: filed('elderDetail', '被赡养人'),
  SelfTaxZxfjkcShareSupporterDetail: filed('relativeDetail', '共同赡养人'),
  SelfTaxZxfjkcHouseLease: filed('houseLeaseList', '住房租金支出'),
  SelfTaxZxfjkcHouseLeaseDetail: filed('houseLeaseDetail', '住房租金支出'),
  SelfTaxZxfjkcHouseLoan: filed('houseLoan', '住房贷款利息支出'),
  SelfTaxZxfjkcContinuingEducation: filed('continuingEducation', '继续教育支出'),

  SelfTaxZxfjkcEntry: screen(() => require('./SelfTaxZxfjkcEntry')),
  SelfTaxZxfjkcEntryLinkman: entry('spouse', 'detail', '我的配偶'),
  SelfTaxZxfjkcEntryLinkmanEdit: entry('spouse', 'edit', '我的配偶'),
  SelfTaxZxfjkcEntryChild: entry('children', 'list', '我的子女'),
  SelfTaxZxfjkcEntryChildDetail: entry('children', 'detail', '子女'),
  SelfTaxZxfjkcEntryChildEdit: entry('children', 'edit', '子女'),
  SelfTaxZxfjkcEntryChildEducation: entry('childEducation', 'list', '子女教育支出'),
  SelfTaxZxfjkcEntryChildEducationDetail: entry('childEducation', 'detail', '教育阶段'),
  SelfTaxZxfjkcEntryChildEducationEdit: entry('childEducation', 'edit', '教育阶段'),
  SelfTaxZxfjkcEntryElderly: screen(() => require('./Elderly/SelfTaxZxfjkcEntryElderly'), '赡养老人支出'),
  SelfTaxZxfjkcEntryElderlyDetail: entry('elders', 'detail', '被赡养人'),
  SelfTaxZxfjkcEntryElderlyEdit: entry('elders', 'edit', '被赡养人'),
  SelfTaxZxfjkcEntryShareSupporterDetail: entry('supporters', 'detail', '共同赡养人'),
  SelfTaxZxfjkcEntryShareSupporterEdit: entry('supporters', 'edit', '共同赡养人'),
  SelfTaxZxfjkcEntrySupportShareEdit: entry('supportShare', 'edit', '分摊'),
  SelfTaxZxfjkcEntryHouseLease: entry('houseLease', 'list', '住房租金支出'),
  SelfTaxZxfjkcEntryHouseLeaseDetail: entry('houseLease', 'detail', '住房租金支出'),
  SelfTaxZxfjkcEntryHouseLeaseEdit: entry('houseLease', 'edit', '住房租金支出'),
  SelfTaxZxfjkcEntryHouseLoan: entry('housePurchase', 'detail', '住房贷款利息支出'),
  SelfTaxZxfjkcEntryHouseLoanEdit: entry('housePurchase', 'edit', '住房贷款利息支出'),
  SelfTaxZxfjkcEntryContinuingEducation: screen(
    () => require('./Education/SelfTaxZxfjkcEntryContinuingEducation'),
    '继续教育支出',
  ),
  SelfTaxZxfjkcEntryDiplomaEducationEdit: entry('diplomaEducation', 'edit', '继续教育'),
  SelfTaxZxfjkcEntryQualiEducationEdit: entry('qualiEducation', 'edit', '职业资格'),
};
