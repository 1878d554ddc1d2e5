import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { jest } from '@jest/globals';

// The client's requests take the phone's way, through React Native's `fetch`, forms and XMLHttpRequest. Only what is
// native below them is Node's.
const sandbox = globalThis as never as { realFetch: typeof fetch };

const phones = <T>(name: string) =>
  jest.requireActual<{ default: T }>(`react-native/Libraries/${name}`).default;

interface Emitter {
  emit(type: string, told: unknown[]): void;
  addListener(type: string, listener: () => void): object;
}
const events = new (phones<new () => Emitter>('vendor/emitter/EventEmitter'))();
const running = new Map<number, AbortController>();
/** What has come, by the id under which the client asks for it. */
const blobs: Record<string, Buffer> = {};

async function send(id: number, url: string, type: string, init: RequestInit) {
  const aborter = new AbortController();
  running.set(id, aborter);
  try {
    const answer = url.startsWith('file:')
      ? new Response(readFileSync(new URL(url)))
      : await sandbox.realFetch(url, { ...init, signal: aborter.signal });
    const bytes = Buffer.from(await answer.arrayBuffer());
    blobs[id] = bytes;
    const data = type === 'blob' ? { blobId: String(id), offset: 0, size: bytes.length } : String(bytes);
    events.emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
    events.emit('didReceiveNetworkData', [id, data]);
    events.emit('didCompleteNetworkResponse', [id, '', false]);
  } catch (error) {
    if (!aborter.signal.aborted) events.emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
}

interface Part {
  headers: Record<string, string>;
  string?: string;
  uri?: string;
}

function write(parts: Part[]) {
  const edge = randomUUID();
  const pieces = parts.flatMap(({ headers, string = '', uri }) => [
    `--${edge}\r\n`,
    ...Object.entries(headers).map(([name, value]) => `${name}: ${value}\r\n`),
    '\r\n',
    uri ? readFileSync(new URL(uri)) : string,
    '\r\n',
  ]);
  return {
    headers: { 'content-type': `multipart/form-data; boundary=${edge}` },
    body: Buffer.concat([...pieces, `--${edge}--\r\n`].map((piece) => Buffer.from(piece as string))),
  };
}

const networking = {
  addListener: (type: string, listener: () => void) => events.addListener(type, listener),
  sendRequest(...told: unknown[]) {
    const [method, , url, headers, body, type, , , onCreated] = told;
    const id = running.size + 1;
    (onCreated as (id: number) => void)(id);
    const sent =
      body instanceof FormData
        ? write((body as never as { getParts(): Part[] }).getParts())
        : { headers, body };
    void send(id, url as string, type as string, { method, ...sent } as RequestInit);
  },
  abortRequest: (id: number) => running.get(id)?.abort(),
};
const reader = { readAsText: async ({ blobId }: { blobId: string }) => String(blobs[blobId]) };
for (const [name, played] of Object.entries({
  'Network/RCTNetworking': networking,
  'Blob/NativeFileReaderModule': reader,
}))
  jest.doMock(`react-native/Libraries/${name}`, () => ({ __esModule: true, default: played }));

Object.assign(globalThis, {
  FormData: phones('Network/FormData'),
  XMLHttpRequest: phones('Network/XMLHttpRequest'),
  Blob: phones('Blob/Blob'),
  FileReader: phones('Blob/FileReader'),
});
jest
  .requireActual<{ installFormDataPatch(form: object): void }>('expo/src/winter/FormData')
  .installFormDataPatch(FormData);
Object.assign(globalThis, { fetch: jest.requireActual<typeof globalThis>('whatwg-fetch').fetch });
