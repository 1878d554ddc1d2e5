import type { GraceTimes } from '@vorund/korvo-time-model/lib/records/workGroup';
import { AppText } from '../../../components/AppText';
import type { Bound } from '../../../components/form/formTable';
import { pick } from '../../../navigation/pick';
import { writtenGraces } from './grace';
import { OpeningRow } from './OpeningRow';

export function GraceRow({ title, value, onChange }: Bound<GraceTimes | null | undefined>) {
  const times = value ?? {};
  return (
    <OpeningRow
      title={title}
      onPress={async () => onChange(await pick('TimeSetupWorkGroupAttend', { title, value: times }))}
    >
      {writtenGraces(times).map((grace) => (
        <AppText key={grace}>{grace}</AppText>
      ))}
    </OpeningRow>
  );
}
