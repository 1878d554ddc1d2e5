import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { CashAdvance, TravelApplication } from '@vorund/korvo-exp-model/lib/records/application';
import type { ScheduleLine } from '@vorund/korvo-exp-model/lib/records/schedule';
import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { APPROVED, DENIED, decide, userIdsOf } from '../world/approvals';
import type { Company } from '../world/company';
import { dicName } from '../world/dictionaries';
import { fileDocument, findDocument } from '../world/documents';
import { findRegion } from '../world/regions';
import type { Session } from '../world/sessions';
import { postilsOf, requestRecord } from './approvals';

function read({ company, me }: Session, transId: TransId, id: unknown): TravelApplication & CashAdvance {
  const { content, request } = findDocument(company, transId, id);
  return { ...content, postils: postilsOf(request), afRequest: requestRecord(me)(request) };
}

const readTravel = ({ travelApplicationId }: { travelApplicationId: unknown }, session: Session) =>
  read(session, 'TRAVEL', travelApplicationId);

const readAdvance = ({ cashAdvanceId }: { cashAdvanceId: unknown }, session: Session) =>
  read(session, 'CASH_ADVANCE', cashAdvanceId);

const stored = (company: Company) => (line: ScheduleLine) => ({
  ...line,
  id: company.newId(),
  facilityTypeName: dicName('dic_facility_type', line.facilityTypeId),
  serviceGradeName: dicName('dic_service_grade', line.serviceGradeId),
  fromCityName: findRegion(line.fromCityId)?.name,
  toCityName: findRegion(line.toCityId)?.name,
});

export const applications = play<typeof expApi>({
  myExpApplicationTravelApply(form, { company, me }) {
    const { travel, scheduleLines, attendeePids, approverPids, reviewerPids } = form;
    const lines = scheduleLines.map(stored(company));
    const attendees = company.employees
      .filter(({ pid }) => attendeePids.includes(pid))
      .map(({ pid, fullname }) => ({ attendeeId: pid, attendeeName: fullname }));
    fileDocument(
      company,
      me,
      {
        transId: 'TRAVEL',
        kind: '差旅申请',
        summary: `${travel.purpose} ${lines[0].startTime}`,
        content: { head: travel, schedule: { lines, attendees } },
      },
      userIdsOf(company, approverPids),
      userIdsOf(company, reviewerPids),
    );
  },
  myExpApplicationDetailGet: readTravel,
  expTravelApplictaionApprovalDetailGet: readTravel,
  expTravelApplictaionApprove: ({ travelApplication, comment }, { company, me }) =>
    decide(company, me, APPROVED, { ...travelApplication.afRequest, comment }),
  expTravelApplictaionApproveAndForward: ({ travelApplication, forwardToUserId, comment }, { company, me }) =>
    decide(company, me, APPROVED, { ...travelApplication.afRequest, comment, forwardTo: forwardToUserId }),
  expTravelApplictaionDeny: ({ travelApplication, comment }, { company, me }) =>
    decide(company, me, DENIED, { ...travelApplication.afRequest, comment }),

  myExpApplicationExpCashAdvanceApply({ approverPidList, cashAdvance }, { company, me }) {
    const amount = Number(cashAdvance.amount);
    fileDocument(
      company,
      me,
      {
        transId: 'CASH_ADVANCE',
        kind: '预支借款申请',
        summary: `${cashAdvance.purpose} ${amount.toFixed(2)}元`,
        content: { head: { ...cashAdvance, amount } },
      },
      userIdsOf(company, approverPidList),
    );
  },
  myCashAdvanceDetailGet: readAdvance,
  cashAdvanceApprovalDetailGet: readAdvance,
  cashAdvanceApprove: (decision, { company, me }) => decide(company, me, APPROVED, decision),
  cashAdvanceApproveAndForward: ({ forwardUserId, ...decision }, { company, me }) =>
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId }),
  cashAdvanceDeny: (decision, { company, me }) => decide(company, me, DENIED, decision),
});
