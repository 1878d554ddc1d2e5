import type { ScreenProps } from '../../../../navigation/routes';
import { heldPart, useHeldParts } from '../part';
import { ContinuingSections } from './ContinuingSections';
import { diplomaEducation, qualiEducation } from './continuingEducation';

type Props = ScreenProps<'SelfTaxZxfjkcEntryContinuingEducation'>;

/** Continuing education, to fill in. */
export default function SelfTaxZxfjkcEntryContinuingEducation({ route }: Props) {
  const { record = {}, onDone } = route.params;
  const [{ xljys, zyzgs }, change] = useHeldParts(record, onDone);
  return (
    <ContinuingSections
      diplomas={heldPart(diplomaEducation, xljys, (xljys) => change({ xljys }))}
      qualifications={heldPart(qualiEducation, zyzgs, (zyzgs) => change({ zyzgs }))}
    />
  );
}
