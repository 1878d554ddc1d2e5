import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ScreenProps } from '../../../navigation/routes';
import { addressEditor } from '../../../shared/person/addressEditor';
import { fromList } from '../findAgain';
import { RecordEditPage } from '../RecordEditPage';

/** Corrects how a person is reached, or changes it from today on. */
export default function PersonalAddressEdit({
  route: { name, params },
}: ScreenProps<'PersonalAddressEdit' | 'PersonalAddressChange'>) {
  const { person, personAddress } = params;
  const { id, dateFrom, dateTo } = personAddress ?? {};
  const isChange = name === 'PersonalAddressChange';
  return (
    <RecordEditPage
      editor={addressEditor}
      isQuiet
      record={personAddress}
      read={fromList(hr.personAddressList({ pid: person?.pid }), personAddress)}
      isChange={isChange}
      keep={({ region, domicileRegion, ...fields }) => {
        const address = { id, pid: person?.pid, ...fields };
        return isChange
          ? hr.personAddressChange({ address })
          : hr.personAddressUpdate({ address: { dateFrom, dateTo, ...address } });
      }}
    />
  );
}
