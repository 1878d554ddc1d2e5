import type { ChatMessage } from '@vorund/korvo-basic-model/lib/records/chat';

/** Of those with the same time, the last comes first. Each time is read once: a chat has thousands. */
export const newestFirst = <T>(items: T[], timeOf: (item: T) => number) =>
  items
    .map((item) => ({ item, time: timeOf(item) }))
    .sort((a, b) => a.time - b.time)
    .reverse()
    .map(({ item }) => item);

export interface TimedMessage {
  message: ChatMessage;
  /** Not said in the same minute as the one before. */
  showsTime: boolean;
}

const minuteOf = ({ timestamp }: ChatMessage) => Math.floor(Date.parse(timestamp) / 60_000);

export function withMinutes(messages: ChatMessage[]): TimedMessage[] {
  const minutes = messages.map(minuteOf);
  return messages.map((message, i) => ({ message, showsTime: i === 0 || minutes[i] !== minutes[i - 1] }));
}
