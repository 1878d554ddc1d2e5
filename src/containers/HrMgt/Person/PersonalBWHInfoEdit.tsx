import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ScreenProps } from '../../../navigation/routes';
import { measurementEditor } from '../../../shared/person/measurementFields';
import { latestOf } from '../../../shared/records/versions';
import { RecordEditPage } from '../RecordEditPage';

/** A change is kept in whole centimetres and kilos. */
const whole = (measure: unknown) => {
  const number = Number.parseInt(String(measure), 10);
  return Number.isNaN(number) ? null : number;
};

/** Corrects a person's measurements, enters the first ones, or begins new ones today. */
export default function PersonalBWHInfoEdit({
  route: { name, params },
}: ScreenProps<'PersonalBWHInfoEdit' | 'PersonalBWHInfoChange'>) {
  const { person, personPhysiologyList: versions } = params;
  const latest = latestOf(versions);
  const whose = { id: latest?.id, pid: person?.pid };
  const isChange = name === 'PersonalBWHInfoChange';
  return (
    <RecordEditPage
      editor={measurementEditor}
      record={latest}
      isChange={isChange}
      keep={(measures) => {
        if (isChange) {
          const wholes = Object.entries(measures).map(([measure, value]) => [measure, whole(value)]);
          return hr.personPhysiologyChange({ physiology: { ...whose, ...Object.fromEntries(wholes) } });
        }
        const physiology = { ...whose, ...measures };
        return latest ? hr.personPhysiologyUpdate({ physiology }) : hr.personPhysiologyAdd({ physiology });
      }}
    />
  );
}
