import type { Database } from '@vorund/korvo-sqlite';
import { setEventBase } from './events';
import type { Lock } from './lock';
import type { Connect } from './transport';

/** What the chat needs of the device that it runs on. */
interface ChatSettings {
  /** The chat server's endpoint. */
  service: string;
  /** Opens the chat password that a session brings. */
  passwordKey: string;
  /** What the namespaces of the services' events begin with. */
  eventBase: string;
  /** These two are loaded when the chat first needs them. */
  loadDatabase(): Promise<Database>;
  loadTransport(): Promise<Connect>;
  /** Others who use the device can read its files. What is kept there opens with the person's session only. */
  hasOpenFiles?: boolean;
  /** Calls back whenever the network or the application comes back. */
  onReturn(listener: () => void): void;
}

let settings: ChatSettings;
let database: Promise<Database> | undefined;

export function installChat(given: ChatSettings) {
  settings = given;
  database = undefined;
  setEventBase(given.eventBase);
}

export const chatSettings = () => settings;

/** What the person's messages are kept under, where that is needed. */
export async function lockOf(secret = ''): Promise<Lock | undefined> {
  if (settings.hasOpenFiles) return (await import('./ciphers')).createLock(secret);
}

/** The one open database. */
export const chatDatabase = () => {
  database ??= settings.loadDatabase();
  return database;
};
