import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Org as Unit } from '@vorund/korvo-hr-model/lib/records/org';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { isBelowTheTop, UnitList } from '../../../shared/organisation/UnitList';
import { useAddInHeader } from '../../../shared/records/RecordHeader';

/** The units of the company. */
export default function Org({ navigation }: ScreenProps<'Org'>) {
  const add = () => navigation.navigate('OrgEdit', { actionType: 'ADD' });
  const open = ({ orgId, name }: Unit) => navigation.navigate('OrgDetail', { orgId, orgName: name });
  useAddInHeader('部门', add);
  return (
    <Loaded load={() => readList(hr.orgList())} onAdd={add}>
      {(units, again) =>
        units.some(isBelowTheTop) ? (
          <UnitList units={units} again={again} onPress={open} />
        ) : (
          <EmptyList onAdd={add} />
        )
      }
    </Loaded>
  );
}
