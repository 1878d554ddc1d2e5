import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { idsAlone } from '../../../components/form/choices';
import type { ScreenProps } from '../../../navigation/routes';
import { identityEditor } from '../../../shared/person/identityEditor';
import { RecordEditPage } from '../RecordEditPage';

/** Corrects where, when and as whom a person was born. */
export default function PersonalIdentityEdit({ route: { params } }: ScreenProps<'PersonalIdentityEdit'>) {
  const { id, pno, name } = params.personIdentityInfor;
  const whose = { id, pno, name: params.personAttribute?.name ?? name };
  return (
    <RecordEditPage
      editor={identityEditor}
      isQuiet
      record={params.personIdentityInfor}
      keep={({ birthRegion, birthDate, ...fields }) =>
        hr.personIdentityInforUpdate({
          ignoreSuspect: 1,
          person: { ...whose, birthDate: birthDate ?? '', ...idsAlone(fields) },
        })
      }
    />
  );
}
