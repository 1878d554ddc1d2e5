import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { ChildEducation, Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { listOf } from '../../../helpers/records';
import type {
  ContinuingEducation,
  ElderlySupport,
  HousePurchase,
} from '../../../navigation/params/deductions';
import { WholeRecord } from '../Held/WholeRecord';
import { ContinuingSections } from './Education/ContinuingSections';
import { childEducation, filedChildEducation } from './Education/childEducation';
import { diplomaEducation, qualiEducation } from './Education/continuingEducation';
import { SupportSections } from './Elderly/SupportSections';
import { children, elders, spouse, supporters } from './Family/relatives';
import { filedList, filedParts, filedRecord, openFiled } from './filed';
import { isEmpty } from './filledIn';
import { houseLease } from './Housing/houseLease';
import { housePurchase } from './Housing/housePurchase';

export const childEducationList = filedList(
  childEducation,
  payroll.taxZxfjkcChildEducationListGet,
  'SelfTaxZxfjkcChildEducationDetail',
);
export const childEducationDetail = filedRecord(() => filedChildEducation);

/** The company knows the children by their education. */
export const childList = filedList<ChildEducation, ChildEducation>(
  children,
  payroll.taxZxfjkcChildEducationListGet,
  'SelfTaxZxfjkcChildDetail',
  '无数据，可在工作-> 填报个人资料 -> 个税专项附加扣除信息（录入）中添加',
);
export const relativeDetail = filedRecord(supporters.groupsOf);

export const houseLeaseList = filedList(
  houseLease,
  payroll.taxZxfjkcHouseLeaseGet,
  'SelfTaxZxfjkcHouseLeaseDetail',
);
export const houseLeaseDetail = filedRecord(houseLease.groupsOf);

export const elderly = filedParts<ElderlySupport>(
  (asked) => ({
    lrsyBsyrs: payroll.taxZxfjkcElderlyListGet(asked),
    lrsyGtsyrs: payroll.taxZxfjkcShareSupporterListGet(asked),
    lrsyShare: payroll.taxZxfjkcSupportShareGet(asked),
  }),
  ({ lrsyBsyrs, lrsyGtsyrs, lrsyShare }) => (
    <SupportSections
      elders={{
        rows: listOf(lrsyBsyrs).map((record) =>
          elders.draw({ record, open: () => openFiled('SelfTaxZxfjkcElderlyDetail', record) }),
        ),
      }}
      supporters={{
        rows: listOf(lrsyGtsyrs).map((record) =>
          supporters.draw({ record, open: () => openFiled('SelfTaxZxfjkcShareSupporterDetail', record) }),
        ),
      }}
      share={lrsyShare}
    />
  ),
);
export const elderDetail = filedRecord(elders.groupsOf);

export const houseLoan = filedParts<HousePurchase>(
  (asked) => ({
    dkzf: payroll.taxZxfjkcHouseBuyGet(asked),
    zfdks: payroll.taxZxfjkcHouseLoanListGet(asked),
  }),
  (house) => <WholeRecord record={house} groupsOf={housePurchase.groupsOf} />,
  ({ dkzf }) => isEmpty(dkzf),
);

export const continuingEducation = filedParts<ContinuingEducation>(
  (asked) => ({
    xljys: payroll.taxZxfjkcDiplomaEducationListGet(asked),
    zyzgs: payroll.taxZxfjkcQualiEducationList(asked),
  }),
  ({ xljys, zyzgs }) => (
    <ContinuingSections
      diplomas={{ rows: listOf(xljys).map((record) => diplomaEducation.draw({ record })) }}
      qualifications={{ rows: listOf(zyzgs).map((record) => qualiEducation.draw({ record })) }}
    />
  ),
);

export const spouseRecord = filedParts<{ spouse: Relative }>(
  (asked) => ({ spouse: payroll.taxZxfjkcSpouseGet(asked) }),
  (parts) => <WholeRecord record={parts.spouse} groupsOf={spouse.groupsOf} />,
);
