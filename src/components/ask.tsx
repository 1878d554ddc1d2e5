import type { ReactElement } from 'react';
import { openFrame } from './frame/frames';
import { type Offer, Offers } from './frame/Offers';

/** Closes before the chosen answer does its work, which may open another question. */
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

/** A menu of what can be done with something, with "取消" at its end. What is not offered may be false. */
export const offer = (...offers: (Offer | false | undefined)[]) =>
  openOffers('sheet', [...offers.filter((one): one is Offer => Boolean(one)), { text: '取消' }]);

/** Asks a question. Going back from it means "取消" if that is an answer. Gives what closes the question. */
export const ask = (title: string, message: string | ReactElement | undefined, ...answers: Offer[]) =>
  openOffers('dialog', answers, title, message);

/** Asks a question, and waits for the text of the answer; nothing when the person goes back from it. */
export const answerTo = (title: string, message: string | undefined, ...answers: Omit<Offer, 'does'>[]) =>
  new Promise<string | undefined>((resolve) => {
    const offers = answers.map((answer) => ({ ...answer, does: () => resolve(answer.text) }));
    openOffers('dialog', offers, title, message, () => resolve(undefined));
  });

/** Asks before what cannot be undone, such as "撤销". */
export const askBefore = (deed: string, name: string | undefined, does: () => void) =>
  ask(
    `确定${deed}${name ? ` ${name} ` : ''}吗？`,
    undefined,
    { text: '取消' },
    { text: deed, isDanger: true, does },
  );

/** Asks before something is gone for good. */
export const askToDelete = (name: string | undefined, does: () => void) => askBefore('删除', name, does);
