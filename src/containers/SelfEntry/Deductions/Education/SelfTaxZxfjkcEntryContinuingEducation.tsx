import { TapCover } from '../../../../components/TapCover';
import type { ScreenProps } from '../../../../navigation/routes';
import { useHeldParts } from '../../Held/useHeldParts';
import { heldPart } from '../part';
import { ContinuingSections } from './ContinuingSections';
import { diplomaEducation, qualiEducation } from './continuingEducation';

type Props = ScreenProps<'SelfTaxZxfjkcEntryContinuingEducation'>;

/** Continuing education, to fill in. */
export default function SelfTaxZxfjkcEntryContinuingEducation({ route }: Props) {
  const { record = {}, onDone } = route.params;
  const [parts, change] = useHeldParts(record, onDone);
  const { xljys, zyzgs } = parts;
  return (
    <>
      <ContinuingSections
        diplomas={heldPart(diplomaEducation, xljys, (xljys) => change({ xljys }))}
        qualifications={heldPart(qualiEducation, zyzgs, (zyzgs) => change({ zyzgs }))}
      />
      <TapCover top={parts} />
    </>
  );
}
