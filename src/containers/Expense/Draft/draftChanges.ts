import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import { whileBusy } from '../../../components/toast';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
import { noteScreen } from '../../../navigation/navigation';
import { audit, READ, UPDATE } from '../audit';
import { calculateCells } from '../companyRules';
import { heldDraft, type Send } from './heldDraft';

/** What is sent may have to wait for other changes, and the person sees that it does. */
function performInTurn<T>(
  { busy, ...performance }: Performance,
  inTurn: (send: Send) => Promise<T>,
  thing = `draft ${Date.now()}`,
) {
  const isStillHere = noteScreen();
  return whilePerforming(() =>
    whileBusy(busy, () => inTurn(() => perform({ ...performance, isStillHere }, thing))),
  );
}

/**
 * Every other change of the open draft, whichever screen makes it. Gives nothing when it has failed. Most changes do no
 * harm when they come twice: each time is one of its own, unless `thing` tells what is not to be repeated.
 */
export const updateDraft = (performance: Performance, thing?: string) =>
  performInTurn(performance, heldDraft().change, thing);

export const saveDraft = (busy: string, done?: string) =>
  performInTurn(
    { action: exp.expReportDraftSave(), audit: audit(UPDATE, '保存报销单草稿'), busy, done },
    heldDraft().save,
  );

/** The company's rules fill in what the expenses belong to. */
export const calculateAttribution = (columns: PropertyColumn[]) =>
  heldDraft().inTurn(async () => {
    const held = listOf<PropertyCell>(getState().expReportDraft.draft?.property);
    const property = await calculateCells(held.length > 0 ? held : columns.map(({ colId }) => ({ colId })), {
      told: audit(READ, '计算费用属性规则'),
    });
    if (!property) return;
    await read({
      action: exp.expReportDraftPropertyUpdate({ property }),
      audit: audit(UPDATE, '更新费用属性'),
    });
  });
