import cors from '@fastify/cors';
import type { Element } from '@xmldom/xmldom';
import Fastify from 'fastify';
import { BoshSession, boshBody } from './boshSession';
import { parse } from './xml';

/** The chat: XMPP over BOSH, as much of it as the client speaks. */
export async function createChatServer() {
  const sessions = new Map<string, BoshSession>();
  const server = Fastify({ forceCloseConnections: true });
  await server.register(cors, { maxAge: 86_400 });
  server.addContentTypeParser(/^text\/xml/, { parseAs: 'string' }, async (_: unknown, text: string) =>
    parse(text),
  );

  server.post('/xmpp-httpbind', (request, reply) => {
    const body = request.body as Element | null;
    if (!body) return reply.code(400).send();
    reply.type('text/xml; charset=utf-8');
    const number = Number(body.getAttribute('rid'));
    const sid = body.getAttribute('sid');
    const session = sid ? sessions.get(sid) : begin(number, Number(body.getAttribute('wait')));
    if (!session) return boshBody({ type: 'terminate', condition: 'item-not-found' });
    return new Promise<string>((answer) => session.take(number, body, answer));
  });

  function begin(firstNumber: number, wait: number) {
    const session = new BoshSession(firstNumber, wait, () => sessions.delete(session.id));
    sessions.set(session.id, session);
    return session;
  }

  return server;
}
