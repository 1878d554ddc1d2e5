import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { idsAlone } from '../../../components/form/choices';
import type { ScreenProps } from '../../../navigation/routes';
import { colourEditor } from '../../../shared/person/identityEditor';
import { RecordEditPage } from '../RecordEditPage';

export default function PersonalColorInfoEdit({ route: { params } }: ScreenProps<'PersonalColorInfoEdit'>) {
  const { id, name, pno, genderId } = params.personIdentityInfor;
  return (
    <RecordEditPage
      editor={colourEditor}
      record={params.personIdentityInfor}
      keep={(colours) =>
        hr.personIdentityPhyUpdate({
          pid: params.person?.pid,
          person: { id, name, pno, genderId, ...idsAlone(colours) },
        })
      }
    />
  );
}
