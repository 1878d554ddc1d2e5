import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Id } from '@vorund/korvo-util';
import { AppText } from '../../../components/AppText';
import type { Bound } from '../../../components/form/formTable';
import { navigation } from '../../../navigation/navigation';
import { OpeningRow } from './OpeningRow';

interface Props extends Bound<Employee[]> {
  excludeIds?: (Id | undefined)[];
}

/** More do not fit into a line, and a group may have thousands. */
const NAMES_IN_A_LINE = 30;

export const MembersRow = ({ title, value, onChange, excludeIds }: Props) => (
  <OpeningRow
    title={title}
    onPress={() =>
      navigation.navigate('TimeSetupWorkGroupEnos', { title, value, excludeIds, onDone: onChange })
    }
  >
    {value.length > 0 && (
      <AppText numberOfLines={1}>
        {value
          .slice(0, NAMES_IN_A_LINE)
          .map(({ fullname }) => fullname)
          .join(',')}
      </AppText>
    )}
  </OpeningRow>
);
