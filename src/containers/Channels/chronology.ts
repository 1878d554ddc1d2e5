import type { ChatMessage } from '@vorund/korvo-basic-model/lib/records/chat';

/** Of those with the same time, the last comes first. */
export const newestFirst = <T>(items: T[], timeOf: (item: T) => number) =>
  [...items].sort((a, b) => timeOf(a) - timeOf(b)).reverse();

export interface TimedMessage {
  message: ChatMessage;
  /** Not said in the same minute as the one before. */
  showsTime: boolean;
}

const minuteOf = ({ timestamp }: ChatMessage) => Math.floor(Date.parse(timestamp) / 60_000);

export const withMinutes = (messages: ChatMessage[]): TimedMessage[] =>
  messages.map((message, i) => ({
    message,
    showsTime: i === 0 || minuteOf(message) !== minuteOf(messages[i - 1]),
  }));
