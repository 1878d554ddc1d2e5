import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { NamedCompany } from '@vorund/korvo-basic-model/lib/records/session';
import { Loaded } from '../../components/list/Loaded';
import { isSameId } from '../../helpers/idString';
import { readList } from '../../helpers/read';
import { useUser } from '../../helpers/session';
import { leaveTabs } from '../../navigation/navigation';
import { leaveCompany } from '../../session/afterLogin';
import { selectMyRole } from '../../session/selectCompany';
import { ChooseOne } from './ChooseOne';
import { runSteps } from './runSteps';

/** While signing in, or from the tabs of one company on the way to another. */
export default function LoginSelectMyOneCompany() {
  const { session } = useUser();

  async function enter({ id }: NamedCompany) {
    leaveCompany();
    leaveTabs();
    const steps = [basic.userSelectOneCompany({ companyId: id }), basic.userGetSession()];
    await runSteps(steps, selectMyRole);
  }

  return (
    <Loaded load={() => readList(basic.userMyCompanyListGet())}>
      {(companies) => (
        <ChooseOne
          rows={companies}
          detail={({ id }) => (isSameId(id, session?.cid) ? '当前企业' : undefined)}
          action="确定"
          onConfirm={enter}
        />
      )}
    </Loaded>
  );
}
