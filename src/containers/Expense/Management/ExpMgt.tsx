import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { HeaderCloseButton } from '../../../components/HeaderButtons';
import * as Icons from '../../../components/icons';
import { LoadingView } from '../../../components/LoadingView';
import { useHasArrived } from '../../../components/list/changes';
import { useUser } from '../../../helpers/session';
import { useHeader } from '../../../navigation/useHeader';
import { ManagementHome } from '../../../shared/menu/ManagementHome';
import { type MenuGroup, MenuPage } from '../../../shared/menu/MenuPage';
import { hasAuditSetting } from './auditSteps';
import { ExpAuditorSetup } from './ExpAuditorSetup';
import ExpMonitor from './ExpMonitor';

const TITLE = '报销管控';

const MENU: MenuGroup[] = [
  {
    entries: [
      { title: '仪表盘', Icon: Icons.IconDashboard, route: 'ExpMonitor', params: { title: '仪表盘' } },
    ],
  },
  {
    entries: [
      { title: '报销审计', Icon: Icons.IconExpAudit, route: 'ExpReport' },
      { title: '报销结算', Icon: Icons.IconSettle },
      { title: '预支借款审计', Icon: Icons.IconExpCashAdvanceAudit },
    ],
  },
  {
    entries: [
      { title: '人员', Icon: Icons.IconEmployee, route: 'Employee' },
      { title: '部门', Icon: Icons.IconOrg, route: 'Org' },
    ],
  },
  {
    entries: [
      { title: '查询', Icon: Icons.IconQuery },
      { title: '报表', Icon: Icons.IconReport },
    ],
  },
  { entries: [{ title: '设置', Icon: Icons.IconSetup }] },
];

/** Where who controls the company's expenses begins: once it is settled who audits them. */
export default function ExpMgt() {
  const navigation = useNavigation();
  const { session } = useUser();
  const [isSettled, setSettled] = useState<boolean>();
  useHeader({ left: null, right: <HeaderCloseButton onPress={navigation.goBack} /> });

  // The setting may still be on its way: somebody who comes back at once is not asked again.
  const hasArrived = useHasArrived();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it opens
  useEffect(() => {
    if (hasArrived) void hasAuditSetting(session?.company).then(setSettled);
  }, [hasArrived]);

  if (isSettled === undefined) return <LoadingView loading />;
  if (!isSettled) return <ExpAuditorSetup onDone={() => setSettled(true)} />;
  return (
    <ManagementHome
      tabs={[
        { key: 'index', title: TITLE, page: <MenuPage groups={MENU} /> },
        { key: 'expMonitor', title: '仪表盘', heading: TITLE, page: <ExpMonitor /> },
      ]}
    />
  );
}
