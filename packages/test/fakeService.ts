import { type Envelope, installStorage, type Json } from '@vorund/korvo-util';
import * as apis from '@vorund/korvo-ws-api';
import { vi } from 'vitest';

type Answer = Envelope | Response;
type Reply = Answer | Error | ((body: Json, path: string) => Answer | Promise<Answer>);

/**
 * Stands in for every service: answers each request with `reply` and keeps what was posted. Each test sets the reply
 * that it needs.
 */
export function fakeService() {
  const service = {
    reply: { code: '2000', data: null } as Reply,
    posts: [] as { path: string; body: Json }[],
    stored: new Map<string, string>(),
  };
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    // A file is read the same way before it is sent.
    if (!init) return new Response('content');
    const path = url.replace(/^http:\/\/\w+/, '');
    const body = typeof init.body === 'string' ? JSON.parse(init.body) : init.body;
    service.posts.push({ path, body });
    if (service.reply instanceof Error) throw service.reply;
    const answer = typeof service.reply === 'function' ? await service.reply(body, path) : service.reply;
    return answer instanceof Response ? answer : new Response(JSON.stringify(answer));
  });
  installStorage({
    getItemAsync: async (key) => service.stored.get(key) ?? null,
    setItemAsync: (key, value) => void service.stored.set(key, value),
    removeItemAsync: (key) => void service.stored.delete(key),
  });
  for (const api of Object.values(apis)) if ('setHost' in api) api.setHost('http://service');
  return service;
}
