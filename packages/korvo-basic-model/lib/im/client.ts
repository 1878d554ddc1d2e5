import { type Action, type Callbacks, getStorage, handleError } from '@vorund/korvo-util';
import type { ChatMessage } from '../records/chat';
import { setServerTime } from './clock';
import { readOutbox, removeFromOutbox } from './database';
import { chatTypeOf, eventName } from './events';
import { Link } from './link';
import { chatDatabase, chatSettings, lockOf } from './settings';
import { bareJid, MessageArchiveObject, MessageObject } from './stanzas';
import type { Connection } from './transport';

const ARCHIVE_DAYS = 7;
/** Seconds after which the client goes on without having read its database, or seen the archive. */
const DATABASE_PATIENCE = 3;
const ARCHIVE_PATIENCE = 10;
/** Seconds in which a dropped connection may be back, and most of what was under way turns out to have arrived. */
const SHORT_BREAK = 2;

const after = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
const atMost = (seconds: number, task: Promise<unknown>) =>
  Promise.race([task.catch(handleError), after(seconds)]);

interface Person extends Pick<Callbacks, 'onError'> {
  sessionId: string;
  myJid: string;
  password: string;
  /** What the session knows of the password. It opens what is kept in a browser. */
  secret: string;
}

/** One person's chat, until the session ends. What it hears enters the store as actions. */
export class ChatClient {
  private readonly link = new Link();
  private state: 'waiting' | 'starting' | 'started' | 'closed' = 'waiting';
  private myJid = '';
  /** What the person wrote and the server has not confirmed, by id. */
  private outbox = new Map<string, ChatMessage>();
  /** The connection once it takes what the person writes, and the ids of what it took. */
  private line?: { connection: Connection; taken: Set<string> };
  private isReloading = false;

  /** `identify` gives nothing where the service does not tell who the person is. */
  constructor(
    private readonly put: (action: Action) => void,
    private readonly identify: () => Promise<Person | undefined>,
  ) {}

  /** What could not be had for it is asked for again when the person returns or writes. */
  async start() {
    if (this.state !== 'waiting') return;
    this.state = 'starting';
    try {
      const person = await this.identify();
      if (!person) return;
      await this.open(person);
      if (this.state === 'starting') this.state = 'started';
    } finally {
      if (this.state === 'starting') this.state = 'waiting';
    }
  }

  private async open(person: Person) {
    const { service, loadTransport } = chatSettings();
    const { myJid, password } = person;
    this.myJid = myJid;
    await atMost(DATABASE_PATIENCE, this.fetchOutbox(person.secret));
    const connect = await loadTransport();
    let isBack = false;
    this.link.start((listener) => connect(service, myJid, password, listener), {
      onStatus: (xmppConnStatus) => {
        console.log('[@vorund/korvo-basic-model/lib/im][XMPP CONN STATUS]', xmppConnStatus);
        this.put({ type: 'updateState', payload: { xmppConnStatus } });
        if (xmppConnStatus !== 'CONNECTED') return;
        // Who was away was not told that the session has another role, or has ended.
        if (isBack) void this.reload(person);
        isBack = true;
        this.greet().catch(handleError);
      },
      onMessage: (stanza) => this.hear(person, MessageObject(stanza, myJid)),
      onReceipt: (messageId) => this.confirm([messageId]),
      onEnd: () => {
        this.line = undefined;
        void after(SHORT_BREAK).then(() => this.flush());
      },
    });
  }

  retry() {
    if (this.state === 'waiting') this.start().catch(handleError);
    else this.link.retry();
  }

  close() {
    this.state = 'closed';
    this.link.close();
  }

  /** Sends now or when there is a connection again, for which it tries at once, in the order of writing. */
  send(message: ChatMessage) {
    this.outbox.set(message.messageId, message);
    this.flush();
    if (!this.link.connection) this.retry();
  }

  private async fetchOutbox(secret: string) {
    const messages = await readOutbox(await chatDatabase(), this.myJid, await lockOf(secret));
    const saved = messages.map((message) => [message.messageId, message] as const);
    this.outbox = new Map([...saved, ...this.outbox]);
    this.flush();
  }

  /** Hands each message over once, and tells which have to wait. */
  private flush() {
    if (this.line) {
      const { connection, taken } = this.line;
      for (const [id, message] of this.outbox) if (!taken.has(id)) connection.sendMessage(message);
      for (const id of this.outbox.keys()) taken.add(id);
    }
    const waiting = this.line ? [] : [...this.outbox.keys()];
    this.put({ type: 'updateState', payload: { waiting } });
  }

  /** Takes in what was said meanwhile, shows up, and says what has waited. */
  private async greet() {
    const { connection } = this.link;
    if (!connection) return;
    void connection.askTime().then((time) => time && setServerTime(time));
    // What has waited may have arrived all the same, which only the archive can tell.
    if (this.outbox.size === 0) this.speak(connection);
    const start = new Date(Date.now() - ARCHIVE_DAYS * 86_400_000).toISOString();
    const archive = connection.askArchive(start).then((stanza) => this.takeIn(stanza));
    await atMost(ARCHIVE_PATIENCE, archive);
    if (connection !== this.link.connection) return;
    connection.sendPresence();
    this.link.settle();
    if (!this.line) this.speak(connection);
  }

  private speak(connection: Connection) {
    this.line = { connection, taken: new Set() };
    this.flush();
  }

  private takeIn(stanza?: Element) {
    const messages = MessageArchiveObject(stanza)?.messages ?? [];
    this.put({ type: '__saveMessage', payload: { message: messages.filter(chatTypeOf) } });
    this.confirm(messages.map(({ messageId }) => messageId));
  }

  /** The server has these messages: they need not be sent again. */
  private confirm(messageIds: string[]) {
    const sent = messageIds.filter((id) => this.outbox.delete(id));
    if (sent.length === 0) return;
    chatDatabase()
      .then((database) => removeFromOutbox(database, this.myJid, sent))
      .catch(handleError);
  }

  private hear(person: Person, heard?: ChatMessage) {
    if (!heard) return;
    const { sessionId, onError } = person;
    // Some clients answer the very device that wrote. That is the same conversation.
    const message = { ...heard, toJid: bareJid(heard.toJid) };
    if (chatTypeOf(message)) return this.put({ type: '__saveMessage', payload: { message } });
    if (message.type !== 'headline') return;
    const event = eventName(message.eventXmlns);
    if (event === 'auth#sessionreload') void this.reload(person);
    if (event !== 'auth#sessionclose') return;
    void getStorage()
      .getItemAsync('deviceCode')
      .then((deviceCode) => {
        if (deviceCode && deviceCode === message.event?.deviceCode) {
          // The notice knows better than the refusal why the session has ended.
          const tell: typeof onError = (answer) =>
            onError?.({ ...answer, description: message.event?.subject || answer.description });
          this.put({ type: 'user/autoLogin', payload: { sessionId, onError: tell } });
        }
      });
  }

  /** Once for all that is told in one go: anybody can tell it a thousand times in one breath. */
  private async reload({ sessionId, onError }: Person) {
    if (this.isReloading) return;
    this.isReloading = true;
    await null;
    this.isReloading = false;
    this.put({ type: 'user/getSession', payload: { sessionId, onError } });
  }
}
