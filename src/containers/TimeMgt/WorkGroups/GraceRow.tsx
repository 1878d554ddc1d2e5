import type { GraceTimes } from '@vorund/korvo-time-model/lib/records/workGroup';
import { AppText } from '../../../components/AppText';
import type { Bound } from '../../../components/form/formTable';
import { pick } from '../../../navigation/pick';
import { writtenGraces } from './grace';
import { OpeningRow } from './OpeningRow';

export const GraceRow = ({ title, value, onChange }: Bound<GraceTimes>) => (
  <OpeningRow
    title={title}
    onPress={async () => onChange(await pick('TimeSetupWorkGroupAttend', { title, value }))}
  >
    {writtenGraces(value).map((grace) => (
      <AppText key={grace}>{grace}</AppText>
    ))}
  </OpeningRow>
);
