import type { ScreenProps } from '../../../../navigation/routes';
import { showHeld } from '../../Held/heldKind';
import { useHeldParts } from '../../Held/useHeldParts';
import { elders, supporters } from '../Family/relatives';
import { heldPart } from '../part';
import { SupportSections } from './SupportSections';
import { settled } from './sharing';
import { supportShare } from './supportShare';

/** The support of the elderly, to fill in. */
export default function SelfTaxZxfjkcEntryElderly({ route }: ScreenProps<'SelfTaxZxfjkcEntryElderly'>) {
  const { record = {}, onDone } = route.params;
  const [support, change] = useHeldParts(record, onDone, settled);
  const { lrsyBsyrs, lrsyGtsyrs, lrsyShare } = support;
  return (
    <SupportSections
      elders={heldPart(elders, lrsyBsyrs, (lrsyBsyrs) => change({ lrsyBsyrs }))}
      supporters={heldPart(supporters, lrsyGtsyrs, (lrsyGtsyrs) => change({ lrsyGtsyrs }))}
      share={lrsyShare}
      editShare={() =>
        showHeld(supportShare.editRoute, { record: lrsyShare, onDone: (lrsyShare) => change({ lrsyShare }) })
      }
    />
  );
}
