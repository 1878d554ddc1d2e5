import type { ChosenRow } from '../components/form/choices';
import { pick } from './pick';

/** The `pick` of a row that holds one of the company's positions. */
export async function fromPositions(value?: ChosenRow | null): Promise<ChosenRow | null> {
  const position = await pick('PosSelectModal', {
    title: '选择岗位',
    value: value && { posId: value.id, name: value.name },
  });
  return position?.posId == null ? null : { id: position.posId, name: position.name };
}
