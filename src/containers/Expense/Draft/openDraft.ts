import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import { type Id, isUnsure, SUCCESS, succeeded } from '@vorund/korvo-util';
import { noteSight } from '../../../components/busy';
import { showAlert } from '../../../components/showAlert';
import { whileBusy } from '../../../components/toast';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState, perSession, run } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
import { audit, READ, UPDATE } from '../audit';
import { draftTurns } from './draftTurns';

async function sendHead(typed: ReportHead) {
  // Where saving has ended the draft, and it could not be opened again at once, nothing is lost.
  if (hasEnded) await reopen();
  // The head goes whole, and with it the sum of the expenses.
  if (isOutdated && !(await readDraft())) return false;
  const send = () => {
    const head = { ...getState().expReportDraft.draft?.head, ...typed };
    return read({
      action: exp.expReportDraftHeadUpdate({ head }),
      audit: audit(UPDATE, '更新报销单草稿头'),
    });
  };
  if (!(await send()) && !((await openAgain()) && (await send()))) return false;
  hasEnded = false;
  await read({ action: exp.expReportDraftHeadGet(), audit: audit(READ, '获取报销单草稿头') });
  return true;
}

const turns = perSession(() => draftTurns(sendHead));
let isChanged = false;
let isOutdated = false;
let failures = 0;
let openReportId: Id | undefined;
/** Saving has ended the draft. */
let hasEnded = false;

/** Whether closing the draft would lose something. */
export const hasDraftChanged = () => isChanged;

/** Whether the service may have other expenses by now than the client shows. */
export const isDraftOutdated = () => isOutdated;

/** Changes texts of the open draft, as fast as somebody types. */
export function typeIntoDraft(typed: ReportHead) {
  isChanged = true;
  turns().type(typed);
}

interface Turn {
  thing?: string;
  isStillWanted?(): boolean;
  endsDraft?: boolean;
}

/** Does something with the draft as it was last typed. It may have to wait for that, and the person sees that it does. */
const performInTurn = (
  { busy, ...performance }: Performance,
  { thing = `draft ${Date.now()}`, isStillWanted = () => true, endsDraft = false }: Turn,
  isStillHere = noteSight(),
) =>
  whilePerforming(() =>
    whileBusy(busy, async () => {
      const answer = await turns().change(async () => {
        if (!isStillWanted()) return;
        // As a report whose submission may have arrived.
        if (endsDraft && hasEnded) return { code: SUCCESS };
        const changed = await perform({ ...performance, isStillHere }, thing);
        if (changed) hasEnded = endsDraft;
        else await openAgain();
        // A change of an expense is answered with the whole draft, any other one with a part of it.
        isOutdated = changed?.data !== getState().expReportDraft.draft;
        return changed;
      });
      // Also where it was not sent, since what had been typed before it could not be.
      if (!answer) failures++;
      return answer;
    }),
  );

/**
 * Every other change of the open draft, whichever screen makes it. Gives nothing when it has failed. Most changes do no
 * harm when they come twice: each time is one of its own, unless `thing` tells what is not to be repeated.
 */
export function updateDraft(performance: Performance, thing?: string) {
  isChanged = true;
  return performInTurn(performance, { thing });
}

function turnOver<T>(ask: () => Promise<T>, reportId?: Id) {
  isChanged = false;
  return turns().turnOver(() => {
    const answer = ask();
    openReportId = reportId;
    hasEnded = false;
    isOutdated = false;
    return answer;
  });
}

const opening = (reportId?: Id) => ({
  action: exp.expReportDraftOpen({ reportId, readOnly: 0 }),
  audit: audit(READ, '打开报销单草稿', `打开id ${reportId}的报销单草稿`),
});

export const openDraft = (reportId?: Id) => turnOver(() => read(opening(reportId)), reportId);

async function reopen() {
  const opened = await read(opening(openReportId), { isQuiet: true });
  if (opened) hasEnded = false;
  return opened !== undefined;
}

/**
 * A service refuses all changes of a draft that it has closed, maybe because nothing was changed for long. What was not
 * saved by then is gone. Tells whether that was so, and it is open again.
 */
async function openAgain() {
  if (openReportId === undefined) return false;
  const held = await run(exp.expReportDraftGet());
  if (isUnsure(held) || (succeeded(held) && held.data) || !(await reopen())) return false;
  showAlert('报销单已重新打开', '之前没有保存的修改可能已丢失，请核对。');
  return true;
}

/** Who cannot submit what they have saved goes on with it, unless another one has been opened meanwhile. */
export const goOnWithDraft = () =>
  turns().change(async () => {
    if (hasEnded) await reopen();
  });

/** Saving has done so already. */
export const closeDraft = () =>
  turnOver(async () => {
    if (!hasEnded) await read({ action: exp.expReportDraftClose(), audit: audit(READ, '关闭报销单草稿') });
  });

async function readDraft(telling?: { isQuiet?: boolean }) {
  const answer = await read(
    { action: exp.expReportDraftGet(), audit: audit(READ, '获取报销单草稿') },
    telling,
  );
  if (answer) isOutdated = false;
  return answer;
}

export const readDraftAgain = (telling?: { isQuiet?: boolean }) =>
  turns().change(async () => (hasEnded ? undefined : readDraft(telling)));

/** Not if a change fails that it had to wait for: nobody would notice that it is missing. */
export async function saveDraft(busy: string, done?: string) {
  const failed = failures;
  const saved = await performInTurn(
    { action: exp.expReportDraftSave(), audit: audit(UPDATE, '保存报销单草稿'), busy, done },
    { isStillWanted: () => failures === failed, endsDraft: true },
  );
  if (saved) isChanged = false;
  return saved;
}

/** The company's rules fill in what the expenses belong to. */
export const calculateAttribution = (columns: PropertyColumn[]) =>
  turns().change(async () => {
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
