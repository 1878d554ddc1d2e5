import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useState } from 'react';
import { v4 as uuid } from 'uuid';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';
import { ApplicationForm } from '../../../shared/approval/ApplicationForm';
import type { ApproverFields } from '../../../shared/approval/useApproverChoice';
import { type CompanionField, companionsRow } from '../../../shared/travel/companionsRow';
import { completeScheduleLines } from '../../../shared/travel/scheduleLines';
import { type ScheduleFields, travelScheduleRows } from '../../../shared/travel/travelScheduleRows';
import { type PurposeField, purposeRow } from './purposeRow';

interface Fields extends PurposeField, ApproverFields, CompanionField, ScheduleFields {}

const pidsOf = (people: Employee[] = []) => people.map(({ pid }) => pid);

/** Asks for a business trip. */
export default function SelfApplyBusinessTravel({ route }: ScreenProps<'SelfApplyBusinessTravel'>) {
  const { session } = useUser();
  const company = session?.company;
  const [emptyTrip] = useState(() => ({ attendeeList: [], scheduleLines: [{ _uid: uuid() }] }));

  const submit = ({ purpose, attendeeList, scheduleLines, approverList, reviewerList }: Fields) => ({
    action: exp.myExpApplicationTravelApply({
      travel: { purpose },
      scheduleLines: completeScheduleLines(scheduleLines, company),
      attendeePids: pidsOf(attendeeList),
      approverPids: pidsOf(approverList),
      reviewerPids: pidsOf(reviewerList),
    }),
    audit: { uiOperationId: 15, methodName: '出差申请', content: '手机端：出差申请' },
    busy: '正在提交',
  });

  return (
    <ApplicationForm<Fields>
      transId="TRAVEL"
      initial={emptyTrip}
      table={({ scheduleLines }) => [
        purposeRow('出差原因'),
        companionsRow('出差同行人', session?.pid),
        ...travelScheduleRows(scheduleLines, company),
      ]}
      submit={submit}
      onSuccess={route.params?.onSuccess}
    />
  );
}
