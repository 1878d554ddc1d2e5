import type { ChosenRow } from '../components/form/choices';
import { pick } from './pick';

/** The `pick` of a row that holds one of the company's units. */
export async function fromUnits(value?: ChosenRow | null): Promise<ChosenRow | null> {
  const unit = await pick('OrgSelectModal', {
    value: value && { orgId: value.id ?? undefined, name: value.name },
  });
  return unit?.orgId == null ? null : { id: unit.orgId, name: unit.name };
}
