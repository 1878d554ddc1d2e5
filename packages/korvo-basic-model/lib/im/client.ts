import { type Action, type Callbacks, getStorage, handleError } from '@vorund/korvo-util';
import type { ChatMessage } from '../records/chat';
import { readOutbox, removeFromOutbox } from './database';
import { chatTypeOf, eventName } from './events';
import { Link } from './link';
import { chatDatabase, chatSettings } from './settings';
import { MessageArchiveObject, MessageObject } from './stanzas';
import type { Connection } from './transport';

const ARCHIVE_DAYS = 7;
/** Seconds after which the client shows up without having seen the archive. */
const ARCHIVE_PATIENCE = 10;

const after = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));

interface Person extends Pick<Callbacks, 'onError'> {
  sessionId: string;
  myJid: string;
  password: string;
}

/** One person's chat, until the session ends. What it hears enters the store as actions. */
export class ChatClient {
  private readonly link = new Link();
  private myJid = '';
  /** Takes what the person writes, once connected; and the ids of what it took. */
  private line?: { connection: Connection; taken: Set<string> };

  constructor(private readonly put: (action: Action) => void) {}

  async start(person: Person) {
    const { service, loadTransport } = chatSettings();
    const { myJid, password } = person;
    const connect = await loadTransport();
    this.myJid = myJid;
    this.link.start((listener) => connect(service, myJid, password, listener), {
      onStatus: (xmppConnStatus) => {
        console.log('[@vorund/korvo-basic-model/lib/im][XMPP CONN STATUS]', xmppConnStatus);
        this.put({ type: 'updateState', payload: { xmppConnStatus } });
        if (xmppConnStatus === 'CONNECTED') this.greet().catch(handleError);
      },
      onMessage: (stanza) => this.hear(person, MessageObject(stanza, myJid)),
      onReceipt: (messageIds) => this.confirm(messageIds),
      onEnd: () => {
        this.line = undefined;
        this.sendOutbox().catch(handleError);
      },
    });
  }

  retry() {
    this.link.retry();
  }

  close() {
    this.link.close();
  }

  /** Hands over what the person wrote, each message once, and tells what has to wait. */
  async sendOutbox() {
    const messages = await readOutbox(await chatDatabase(), this.myJid);
    for (const message of messages) this.send(message);
    const waiting = this.line ? [] : messages.map(({ messageId }) => messageId);
    this.put({ type: 'updateState', payload: { waiting } });
  }

  send(message: ChatMessage) {
    if (!this.line || this.line.taken.has(message.messageId)) return;
    this.line.taken.add(message.messageId);
    this.line.connection.sendMessage(message);
  }

  /** Takes in what was said meanwhile, shows up, and says what has waited. */
  private async greet() {
    const { connection } = this.link;
    if (!connection) return;
    const start = new Date(Date.now() - ARCHIVE_DAYS * 86_400_000).toISOString();
    const archive = connection.askArchive(start).then((stanza) => this.takeIn(stanza));
    await Promise.race([archive.catch(handleError), after(ARCHIVE_PATIENCE)]);
    if (connection !== this.link.connection) return;
    connection.sendPresence();
    this.link.settle();
    this.line = { connection, taken: new Set() };
    await this.sendOutbox();
  }

  private async takeIn(stanza?: Element) {
    const messages = MessageArchiveObject(stanza)?.messages ?? [];
    this.put({ type: '__saveMessage', payload: { message: messages.filter(chatTypeOf) } });
    await this.confirm(messages.map(({ messageId }) => messageId));
  }

  /** The server has these messages: they need not be sent again. */
  private async confirm(messageIds: string[]) {
    await removeFromOutbox(await chatDatabase(), this.myJid, messageIds).catch(handleError);
  }

  private hear({ sessionId, onError }: Person, message?: ChatMessage) {
    if (!message) return;
    if (chatTypeOf(message)) return this.put({ type: '__saveMessage', payload: { message } });
    if (message.type !== 'headline') return;
    const event = eventName(message.eventXmlns);
    if (event === 'auth#sessionreload') this.put({ type: 'user/getSession', payload: { sessionId } });
    if (event !== 'auth#sessionclose') return;
    void getStorage()
      .getItemAsync('deviceCode')
      .then((deviceCode) => {
        if (deviceCode && deviceCode === message.event?.deviceCode) {
          this.put({ type: 'user/autoLogin', payload: { sessionId, onError } });
        }
      });
  }
}
