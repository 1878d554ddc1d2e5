import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import { idsAlone } from '../../../components/form/choices';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import type { RecordEditor } from '../../../shared/records/recordEditor';
import { findAgain } from '../findAgain';
import { RecordEditPage } from '../RecordEditPage';
import { generalRows, withStatus } from './generalRows';

const editor: RecordEditor<EnoBasic> = {
  valuesOf: withStatus,
  table: generalRows,
  recordOf: (values) => values,
};

/** Changes how a person works, and whether. */
export default function EnoGeneralEdit({ route }: ScreenProps<'EnoGeneralEdit'>) {
  const { person, eno, enoBasic } = route.params;
  const whose = { id: enoBasic.id, enoId: eno?.id, pid: eno?.pid, name: eno?.name, payOrgId: person?.orgId };
  return (
    <RecordEditPage
      editor={editor}
      record={enoBasic}
      read={async () => {
        const now = await readRecordSoFar(hr.enoBasic({ enoId: eno?.id }));
        return findAgain(now && [now], enoBasic);
      }}
      keep={(values) => hr.enoBasicUpdate({ enoBasic: { ...whose, ...idsAlone(values) } })}
    />
  );
}
