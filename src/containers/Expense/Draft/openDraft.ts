import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { whileBusy } from '../../../components/toast';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState, perSession } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
import { noteScreen } from '../../../navigation/navigation';
import { audit, READ, UPDATE } from '../audit';
import { heldDraft, type Send } from './heldDraft';

const editing = perSession(() => ({ draft: heldDraft(), hasChanged: false }));

/** Whether closing the draft would lose something. */
export const hasDraftChanged = () => editing().hasChanged;

/** Whether the service may have other expenses by now than the client shows. */
export const isDraftOutdated = () => editing().draft.isOutdated();

export const readDraftAgain = (telling?: { isQuiet?: boolean }) => editing().draft.readAgain(telling);

export function openDraft(reportId?: Id) {
  const now = editing();
  now.hasChanged = false;
  return now.draft.open(reportId);
}

/** Sends nothing where saving has ended it. */
export const closeDraft = () => editing().draft.close();

/** For whoever cannot submit what they have saved. */
export const goOnWithDraft = () => editing().draft.reopen();

/** Changes texts of the open draft, as fast as somebody types. */
export function typeIntoDraft(typed: ReportHead) {
  const now = editing();
  now.hasChanged = true;
  now.draft.type(typed);
}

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
export function updateDraft(performance: Performance, thing?: string) {
  const now = editing();
  now.hasChanged = true;
  return performInTurn(performance, now.draft.change, thing);
}

export async function saveDraft(busy: string, done?: string) {
  const now = editing();
  const saving = { action: exp.expReportDraftSave(), audit: audit(UPDATE, '保存报销单草稿'), busy, done };
  const saved = await performInTurn(saving, now.draft.save);
  if (saved) now.hasChanged = false;
  return saved;
}

/** The company's rules fill in what the expenses belong to. */
export const calculateAttribution = (columns: PropertyColumn[]) =>
  editing().draft.inTurn(async () => {
    const { expReportDraft, user } = getState();
    const held = listOf<PropertyCell>(expReportDraft.draft?.property);
    const calculated = await read({
      action: exp.expenseSetupPropertyFormulaCalculate({
        enoId: user.session?.enoId,
        property: held.length > 0 ? held : columns.map(({ colId }) => ({ colId })),
      }),
      audit: audit(READ, '计算费用属性规则'),
    });
    if (!calculated) return;
    await read({
      action: exp.expReportDraftPropertyUpdate({ property: calculated.data ?? [] }),
      audit: audit(UPDATE, '更新费用属性'),
    });
  });
