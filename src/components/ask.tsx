import type { ReactElement } from 'react';
import { openFrame } from './frame/frames';
import { type Offer, Offers } from './frame/Offers';

/** The frame is gone before the word does its work, which may open another. */
function openOffers(
  kind: 'sheet' | 'dialog',
  offers: Offer[],
  title?: string,
  message?: string | ReactElement,
  onBack = offers.find(({ text }) => text === '取消')?.does,
) {
  const choose = ({ does }: Offer) => {
    // Two presses in one go answer once.
    if (close()) does?.();
  };
  const content = <Offers title={title} message={message} offers={offers} onChoose={choose} />;
  const close = openFrame({ kind, label: title ?? '操作', content, onBack });
  return close;
}

/** Offers what can be done with a thing; nothing stands where it is not offered. "取消" comes last. */
export const offer = (...offers: (Offer | false | undefined)[]) =>
  openOffers('sheet', [...offers.filter((one): one is Offer => Boolean(one)), { text: '取消' }]);

/**
 * A question with a few answers. Who goes back says "取消" where that is one, else nothing. Gives what takes the question
 * away.
 */
export const ask = (title: string, message: string | ReactElement | undefined, ...answers: Offer[]) =>
  openOffers('dialog', answers, title, message);

/** Waits for the word of the answer. Nothing when the person goes back from the question. */
export const answerTo = (title: string, message: string | undefined, ...answers: Omit<Offer, 'does'>[]) =>
  new Promise<string | undefined>((resolve) => {
    const offers = answers.map((answer) => ({ ...answer, does: () => resolve(answer.text) }));
    openOffers('dialog', offers, title, message, () => resolve(undefined));
  });

/** Asks before what cannot be undone, such as "撤销". */
export const askBefore = (deed: string, name: string | undefined, does: () => void) =>
  ask(`确定${deed} ${name ?? ''} 吗？`, undefined, { text: '取消' }, { text: deed, isDanger: true, does });

/** Asks before something is gone for good. */
export const askToDelete = (name: string | undefined, does: () => void) => askBefore('删除', name, does);
