import type { ChatMessage } from '../records/chat';

/** What the chat asks of a connection to its server. */
export interface Connection {
  sendMessage(message: Pick<ChatMessage, 'messageId' | 'toJid' | 'body' | 'companyJid'>): void;
  /** What was said since a moment, as the server tells it; nothing when it refuses. */
  askArchive(start: string): Promise<Element | undefined>;
  /** The server's clock, in milliseconds; nothing when it doesn't tell. */
  askTime(): Promise<number | undefined>;
  /** From now on the server passes messages on. */
  sendPresence(): void;
  /** Ends the connection if the server no longer answers. */
  check(): void;
  disconnect(reason: string): void;
}

export interface Listener {
  onStatus(name: string): void;
  onMessage(stanza: Element): void;
  /** The server has this message. */
  onReceipt(messageId: string): void;
  /** The connection is of no more use. */
  onEnd(): void;
}

export type Connect = (service: string, jid: string, password: string, listener: Listener) => Connection;
