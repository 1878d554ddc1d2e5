import {
  type EffectAction,
  type Envelope,
  isUnsure,
  type Json,
  SUCCESS,
  succeeded,
} from '@vorund/korvo-util';
import { answerTo } from '../components/ask';
import { noteScreen } from '../components/inSight';
import { noteChange } from '../components/list/changes';
import { showAlert } from '../components/showAlert';
import { ticks } from '../components/ticks';
import { showErrorToast, showSuccess, whileBusy } from '../components/toast';
import { type AuditRecord, writeAudit } from './audit';
import { currentOwner, perSession, run } from './store';
import { whilePerforming } from './underway';

export interface Performance<D = Json> {
  action: EffectAction<D>;
  audit?: AuditRecord;
  /** Shown while the service works. */
  busy?: string;
  /** Shown when it has done so. */
  done?: string;
  /** From `noteScreen`, called at the press, where something is awaited before `perform`. */
  isStillHere?(): boolean;
  /** What follows a refusal, in place of showing the service's own words. Only while the person is still on the screen. */
  refused?(refusal: Envelope): void;
  /**
   * Asked after a lost answer, before the same is sent again: whether the service has it. A text says what is there by
   * now, and leaves the person to judge. Nothing means that it could not be read.
   */
  arrived?(): Promise<string | boolean | undefined>;
}

/** A double tap is one press, also where the service answers between the two taps. */
const ONE_PRESS_MS = 500;

type Outcome = Promise<Envelope | undefined>;
const running = perSession(() => new Map<string, Outcome>());
let newest = { thing: '', pressed: 0, outcome: undefined as Outcome | undefined };
const mayHaveArrived = new Set<string>();

/**
 * Has a service do something, as nearly every button does. Gives the answer, or nothing after a failure, which has been
 * shown. Then what `Loaded` shows is read again. Nothing is sent twice: not by a double tap, and after a lost answer
 * not without asking. `thing` names what is sent, where the action's own fields don't tell it from something else.
 */
export async function perform<D = Json>(
  performance: Performance<D>,
  thing = JSON.stringify(performance.action),
): Promise<Envelope<D> | undefined> {
  const mine = `${currentOwner()} ${thing}`;
  const isSamePress = newest.thing === mine && ticks() - newest.pressed < ONE_PRESS_MS;
  const now = running();
  const same = now.get(mine) ?? (isSamePress ? newest.outcome : undefined);
  if (same) return whileBusy(performance.busy, () => same);

  const { isStillHere = noteScreen() } = performance;
  const outcome = whilePerforming(() =>
    (mayHaveArrived.has(mine) ? sendAgain : send)({ ...performance, isStillHere }, mine),
  );
  now.set(mine, outcome);
  newest = { thing: mine, pressed: ticks(), outcome };
  const answer = await outcome;
  now.delete(mine);
  // After a failure the next press is another try.
  if (!answer && newest.outcome === outcome) newest.outcome = undefined;
  return answer;
}

type Pressed<D = Json> = Performance<D> & Required<Pick<Performance, 'isStillHere'>>;

async function send<D>(performance: Pressed<D>, thing: string) {
  const { action, audit, busy, done, isStillHere, refused = showErrorToast } = performance;
  if (audit) writeAudit(audit);
  // It must not cover another screen, which has been opened meanwhile.
  const answer = await whileBusy(isStillHere() ? busy : undefined, () => run(action));
  noteChange();
  // Over another screen, a failure has to name what has failed.
  const named = audit?.methodName ?? /^正在(.+?)\.*$/.exec(busy ?? '')?.[1];
  const deed = isStillHere() ? '' : (named ?? '刚才的操作');
  if (isUnsure(answer)) {
    mayHaveArrived.add(thing);
    // The description of a broken answer is a parser's message, which tells people nothing.
    const reason = [answer.code, answer.code !== '-9999' && answer.description].filter(Boolean).join(' ');
    return void showAlert(
      `${deed}未能确认是否已送达`,
      `请刷新后查看，确认没有送达再重新操作。\n（${reason}）`,
    );
  }
  mayHaveArrived.delete(thing);
  if (!succeeded(answer)) {
    // On another screen the person takes it for done: a toast could be overlooked.
    if (deed) showAlert(`${deed}失败`, `${answer.code} ${answer.description ?? ''}`);
    else refused(answer);
    return;
  }
  if (done) showSuccess(done);
  return answer;
}

/** After a lost answer: asks the service whether it has it, and else the person whether to send it again. */
async function sendAgain<D>(performance: Pressed<D>, thing: string): Promise<Envelope<D> | undefined> {
  const { arrived, done, isStillHere } = performance;
  const found = arrived ? await whileBusy('请稍候', arrived) : '请先刷新或返回查看。';
  if (found === true) {
    mayHaveArrived.delete(thing);
    if (done) showSuccess(done);
    return { code: SUCCESS, data: undefined as D };
  }
  // The question belongs to the screen that was left.
  if (!isStillHere()) return;
  if (found === false || (found && (await isToBeSentAgain(found)))) return send(performance, thing);
}

async function isToBeSentAgain(found: string) {
  const again = { text: '仍要发送', isDanger: true };
  return (await answerTo('上一次可能已经送达', found, { text: '取消' }, again)) === again.text;
}
