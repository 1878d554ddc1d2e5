import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { askBefore } from '../../../components/ask';
import {
  type Icon,
  IconApplyBusinessTravel,
  IconExpenseApply,
  IconExpenseApplyExpCashAdvance,
} from '../../../components/icons';
import { MenuRow } from '../../../components/list/MenuRow';
import { SegmentedFilter } from '../../../components/list/SegmentedFilter';
import { WorkCard } from '../../../components/list/WorkCard';
import { WorkList } from '../../../components/list/WorkList';
import { Divider } from '../../../components/Spacers';
import { writeAudit } from '../../../helpers/audit';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { StatusTag } from '../../../shared/approval/StatusTag';
import { documentOf, openToRead } from '../../../shared/approval/transactions';
import { whenExpensesAreSetUp } from '../../../shared/whenExpensesAreSetUp';

const TABS = [
  { key: 'apply', title: '申请' },
  { key: 'applied', title: '已申请' },
];

interface Entry {
  title: string;
  Icon: Icon;
  route: 'SelfExpenseApplyExpCashAdvance' | 'SelfApplyBusinessTravel' | 'SelfExpReportDraftAdd';
  params?: object;
  /** Closed until the company has set up its expenses. */
  needsExpenseSetup?: boolean;
}

const MENU: Entry[] = [
  {
    title: '预支借款申请',
    Icon: IconExpenseApplyExpCashAdvance,
    route: 'SelfExpenseApplyExpCashAdvance',
    needsExpenseSetup: true,
  },
  { title: '差旅申请', Icon: IconApplyBusinessTravel, route: 'SelfApplyBusinessTravel' },
  {
    title: '报销申请',
    Icon: IconExpenseApply,
    route: 'SelfExpReportDraftAdd',
    params: { switchToDraftList: true },
    needsExpenseSetup: true,
  },
];

/** Followed up on a computer, and not listed here. */
const ON_PC = ['PAY_ASK', 'SALARY_PROPOSAL'];

const APPROVED = '2';

/** What an employee can ask for, and has asked for. */
export default function Application({ navigation }: ScreenProps<'Application'>) {
  const [activeTabKey, setActiveTabKey] = useState('apply');

  function open({ route, params, needsExpenseSetup }: Entry) {
    const openForm = () => navigation.navigate(route, params);
    if (needsExpenseSetup) void whenExpensesAreSetUp(openForm);
    else openForm();
  }

  async function readApplied() {
    writeAudit({ methodName: '获取我的审批列表', content: '手机端: 获取我的审批列表' });
    return readList(basic.afRequestMyList());
  }

  const cancel = (request: AfRequest) =>
    perform({
      action: time.myTimeAskCancel({ askId: documentOf(request)?.id }),
      audit: { uiOperationId: 5, methodName: '撤销时间申请', content: '手机端: 撤销时间申请' },
      busy: '请稍候',
    });

  const card = (request: AfRequest) => {
    if (request.transId && ON_PC.includes(request.transId)) return null;
    return (
      <WorkCard
        title={request.subject}
        time={prettyTimestamp(request.timeInsert)}
        summary={request.abstractDatabase}
        onPress={() => openToRead(request, 'self-apply')}
        act={
          request.transId === 'TIME_ASK' &&
          isSameId(request.statusId, APPROVED) && {
            title: '撤销',
            does: () =>
              askBefore('撤销', request.abstractDatabase ?? request.subject, () => void cancel(request)),
          }
        }
      >
        <StatusTag statusId={request.statusId} timeInsert={request.timeInsert} />
      </WorkCard>
    );
  };

  return (
    <SegmentedFilter tabs={TABS} activeKey={activeTabKey} onChange={setActiveTabKey}>
      <ScrollView>
        <Divider />
        {MENU.map((entry) => (
          <MenuRow
            key={entry.title}
            icon={<entry.Icon width={24} />}
            title={entry.title}
            onPress={() => open(entry)}
          />
        ))}
      </ScrollView>
      <WorkList load={readApplied} idOf={({ requestId }) => requestId} renderItem={card} />
    </SegmentedFilter>
  );
}
