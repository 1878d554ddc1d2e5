import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import { type Envelope, type Id, isUnsure, succeeded } from '@vorund/korvo-util';
import { showAlert } from '../../../components/showAlert';
import { read } from '../../../helpers/read';
import { getState, perSession, run } from '../../../helpers/store';
import { audit, READ, UPDATE } from '../audit';
import { draftTurns } from './draftTurns';

export type Send = () => Promise<Envelope | undefined>;
type Telling = { isQuiet?: boolean };

function holdDraft() {
  const turns = draftTurns(updateHead);
  let reportId: Id | undefined;
  let hasChanged = false;
  /** By being saved. */
  let hasEnded = false;
  let isOutdated = false;
  let failures = 0;

  async function open(telling?: Telling) {
    const opened = await read(
      {
        action: exp.expReportDraftOpen({ reportId, readOnly: 0 }),
        audit: audit(READ, '打开报销单草稿', `打开id ${reportId}的报销单草稿`),
      },
      telling,
    );
    if (opened) {
      hasEnded = false;
      isOutdated = false;
    }
    return opened;
  }

  /** For whoever goes on with a report after saving it. Tells whether it takes changes. */
  const reopen = async (telling?: Telling) => !hasEnded || Boolean(await open(telling));

  /** The service refuses all changes of a draft that it has closed. Tells whether that was so, and it is open again. */
  async function openAgain() {
    const held = await run(exp.expReportDraftGet());
    if (isUnsure(held) || (succeeded(held) && held.data) || !(await open({ isQuiet: true }))) return false;
    showAlert('报销单已重新打开', '之前没有保存的修改可能已丢失，请核对。');
    return true;
  }

  async function readAll(telling?: Telling) {
    const answer = await read(
      { action: exp.expReportDraftGet(), audit: audit(READ, '获取报销单草稿') },
      telling,
    );
    if (answer) isOutdated = false;
    return answer;
  }

  async function updateHead(typed: ReportHead) {
    if (!(await reopen())) return false;
    // The head goes whole, and with it the sum of the expenses.
    if (isOutdated && !(await readAll())) return false;
    const send = () => {
      const head = { ...getState().expReportDraft.draft?.head, ...typed };
      return read({
        action: exp.expReportDraftHeadUpdate({ head }),
        audit: audit(UPDATE, '更新报销单草稿头'),
      });
    };
    if (!(await send()) && !((await openAgain()) && (await send()))) return false;
    await read({ action: exp.expReportDraftHeadGet(), audit: audit(READ, '获取报销单草稿头') });
    return true;
  }

  return {
    inTurn: turns.change,
    /** Whether closing it would lose something. */
    hasChanged: () => hasChanged,
    /** Whether the service may have other expenses by now than the client shows. */
    isOutdated: () => isOutdated,
    /** For whoever cannot submit what they have saved. */
    reopen: () => turns.change(() => reopen({ isQuiet: true })),
    readAgain: (telling?: Telling) => turns.change(async () => (hasEnded ? undefined : readAll(telling))),
    open(id?: Id) {
      hasChanged = false;
      return turns.turnOver(() => {
        reportId = id;
        return open();
      });
    },
    /** Sends nothing where saving has ended it. */
    close: () =>
      turns.turnOver(async () => {
        if (!hasEnded)
          await read({ action: exp.expReportDraftClose(), audit: audit(READ, '关闭报销单草稿') });
      }),
    /** Changes its texts, as fast as somebody types. */
    type(typed: ReportHead) {
      hasChanged = true;
      turns.type(typed);
    },
    async change(send: Send) {
      hasChanged = true;
      const changed = await turns.change(async () => {
        if (!(await reopen())) return;
        const answer = await send();
        if (!answer) await openAgain();
        // A change of an expense is answered with the whole draft, any other one with a part of it.
        isOutdated = answer?.data !== getState().expReportDraft.draft;
        return answer;
      });
      // Also where it was not sent, since what had been typed before it could not be.
      if (!changed) failures++;
      return changed;
    },
    /** Not if a change fails that it has to wait for: nobody would notice that it is missing. */
    save(send: Send) {
      const before = failures;
      return turns.change(async () => {
        if (failures > before) return false;
        // Submitting it has failed, or may have arrived, and nothing has been changed since.
        if (hasEnded) return true;
        hasEnded = Boolean(await send());
        if (hasEnded) hasChanged = false;
        else await openAgain();
        return hasEnded;
      });
    },
  };
}

/** The report that the service holds open for editing. Saving may end that, as may a long time without a change. */
export const heldDraft = perSession(holdDraft);
