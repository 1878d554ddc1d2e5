import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { idsAlone } from '../../../components/form/choices';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { identityEditor } from '../../../shared/person/identityEditor';
import { RecordEditPage } from '../RecordEditPage';

/** Corrects where, when and as whom a person was born. */
export default function PersonalIdentityEdit({ route: { params } }: ScreenProps<'PersonalIdentityEdit'>) {
  const { person, personIdentityInfor: identity, personAttribute: known } = params;
  // Where nothing was written down yet, the job number alone says whose it will be.
  const pno = identity.pno ?? known?.pno ?? person?.pno;
  const whose = { id: identity.id, pno, name: known?.name ?? identity.name };
  return (
    <RecordEditPage
      editor={identityEditor}
      isQuiet
      record={identity}
      read={() => readRecordSoFar(hr.personIdentityInfor({ pid: person?.pid }))}
      keep={({ birthRegion, birthDate, ...fields }) =>
        hr.personIdentityInforUpdate({
          ignoreSuspect: 1,
          person: { ...whose, birthDate: birthDate ?? '', ...idsAlone(fields) },
        })
      }
    />
  );
}
