import { useNavigation } from '@react-navigation/native';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import * as Icons from '../../components/icons';
import { Loaded } from '../../components/list/Loaded';
import { readCompanyOptions } from '../../helpers/companyOptions';
import { readList } from '../../helpers/read';
import { listOf } from '../../helpers/records';
import { useStore } from '../../helpers/store';
import { useEmployeeTab } from '../../shared/employees/useEmployeeTab';
import { counted } from '../../shared/menu/counted';
import { ManagementHome } from '../../shared/menu/ManagementHome';
import { MenuPage } from '../../shared/menu/MenuPage';
import { UnitList } from '../../shared/organisation/UnitList';

const OPTIONS = ['salary_plan_enable', 'pos_management_model', 'grade_step_enable'];

/** Where who keeps the company's people and structure begins. */
export default function HrMgt() {
  const navigation = useNavigation();
  const employees = useEmployeeTab();
  const units = useStore(({ org }) => listOf(org.orgList).length);
  return (
    <ManagementHome
      tabs={[
        { key: 'index', title: 'ruvi', page: <Menu /> },
        employees,
        {
          key: 'org',
          title: '部门',
          heading: counted('部门', units),
          onAdd: () => navigation.navigate('OrgEdit', { actionType: 'ADD' }),
          page: <Units />,
        },
      ]}
    />
  );
}

function Units() {
  const navigation = useNavigation();
  return (
    <Loaded load={() => readList(hr.orgList())}>
      {(units, again) => (
        <UnitList
          units={units}
          again={again}
          onPress={({ orgId }) => navigation.navigate('OrgDetail', { orgId })}
        />
      )}
    </Loaded>
  );
}

/** Not every company has positions and grades. */
const Menu = () => (
  <Loaded load={() => readCompanyOptions(...OPTIONS)}>
    {({ pos_management_model, salary_plan_enable, grade_step_enable }) => (
      <MenuPage
        groups={[
          {
            entries: [
              { title: '员工', Icon: Icons.IconEmployee, route: 'Employee' },
              { title: '部门', Icon: Icons.IconOrg, route: 'Org' },
              { title: '职位', Icon: Icons.IconJob, route: 'Job' },
              pos_management_model === 1 && { title: '岗位', Icon: Icons.IconPos, route: 'Pos' },
              salary_plan_enable === 1 && {
                title: '职级',
                Icon: Icons.IconGrade,
                route: 'Grade',
                params: { grade_step_enable },
              },
            ],
          },
          { entries: [{ title: '报表', Icon: Icons.IconReport, route: 'Report' }] },
          { entries: [{ title: '设置', Icon: Icons.IconSetup, route: 'System' }] },
        ]}
      />
    )}
  </Loaded>
);
