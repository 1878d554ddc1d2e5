import { randomUUID } from 'node:crypto';
import type { Element } from '@xmldom/xmldom';
import { Client } from './client';
import { childElements, element } from './xml';

/** Seconds without a request after which a client is gone. */
const INACTIVITY = 60;
/** Requests kept open until there is something to say. */
const HOLD = 1;
/** Answers kept for a client whose line broke and who asks again. */
const KEPT = 5;

type Attributes = Record<string, string | number>;

export const boshBody = (attributes: Attributes, ...content: string[]) =>
  element(
    'body',
    {
      xmlns: 'http://jabber.org/protocol/httpbind',
      'xmlns:stream': 'http://etherx.jabber.org/streams',
      ...attributes,
    },
    ...content,
  );

/** The stanzas to and from one client, carried by numbered requests that may overtake one another. */
export class BoshSession {
  readonly id = randomUUID();
  private readonly client = new Client((stanza) => {
    this.outbox.push(stanza);
    this.scheduleAnswers();
  });
  private readonly outbox: string[] = [];
  /** Requests without their answer, and how to answer each. */
  private readonly open = new Map<number, (answer: string) => void>();
  /** Requests that came before their turn. */
  private readonly early = new Map<number, Element>();
  private readonly answers = new Map<number, string>();
  private readonly expiry: NodeJS.Timeout;
  private isOver = false;

  constructor(
    private next: number,
    private readonly wait: number,
    private readonly onEnd: () => void,
  ) {
    this.expiry = setTimeout(() => this.end(), (wait + INACTIVITY) * 1000);
    this.client.offerFeatures();
  }

  take(number: number, body: Element, answer: (answer: string) => void) {
    this.expiry.refresh();
    const given = this.answers.get(number);
    if (given) return answer(given);
    this.open.set(number, answer);
    setTimeout(() => this.answer(number), this.wait * 1000);
    if (number >= this.next) this.early.set(number, body);
    for (let due = this.early.get(this.next); due; due = this.early.get(this.next)) {
      this.early.delete(this.next++);
      this.read(due);
    }
    this.scheduleAnswers();
  }

  private read(body: Element) {
    if (body.getAttribute('xmpp:restart')) this.client.offerFeatures();
    for (const stanza of childElements(body)) this.client.receive(stanza);
    if (body.getAttribute('type') === 'terminate') this.end();
  }

  private end() {
    this.isOver = true;
    clearTimeout(this.expiry);
    this.client.leave();
    this.onEnd();
  }

  /** What is said in one go travels together. */
  private scheduleAnswers() {
    setImmediate(() => {
      const held = [...this.open.keys()].filter((number) => number < this.next).sort((a, b) => a - b);
      for (const [place, number] of held.entries()) {
        if (this.isOver || this.outbox.length || held.length - place > HOLD) this.answer(number);
      }
    });
  }

  private answer(number: number) {
    const send = this.open.get(number);
    if (!send) return;
    const answer = boshBody(this.attributes(), ...this.outbox.splice(0));
    this.open.delete(number);
    this.answers.set(number, answer);
    this.answers.delete(number - KEPT);
    send(answer);
  }

  private attributes(): Attributes {
    if (this.isOver) return { type: 'terminate' };
    if (this.answers.size) return {};
    const { id: sid, wait } = this;
    return { sid, wait, hold: HOLD, requests: HOLD + 1, inactivity: INACTIVITY, ver: '1.6' };
  }
}
