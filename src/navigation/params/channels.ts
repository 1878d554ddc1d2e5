import type { ChatMessage, Conversation } from '@vorund/korvo-basic-model/lib/records/chat';

export type ChannelsParams = {
  /** `withName` is the other person's, as far as the address book knows it. */
  Chat: { chat: Pick<Conversation, 'withJid'>; withName?: string };
  AfNotify: undefined;
  Notify: undefined;
  PayAdvice: undefined;
  PayAdviceReview: { message: ChatMessage };
  ImailNotify: undefined;
  /** What the notice tells is shown until the mail itself has come. */
  ImailDetail: { imailId?: string; subject?: string; fromName?: string; timestamp?: string };
  ImailSend: undefined;
};
