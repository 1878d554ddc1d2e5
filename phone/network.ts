import { readFileSync } from 'node:fs';
import { jest } from '@jest/globals';

// The client's requests take the phone's way, through Expo's `fetch` and React Native's forms and XMLHttpRequest. Only
// what is native below them is Node's.
interface Sandbox {
  realFetch: typeof fetch;
  expo: { SharedObject: new () => object; modules: Record<string, object> };
}
interface Emitter {
  emit(type: string, told: unknown[]): void;
  addListener(type: string, listener: () => void): object;
}
const sandbox = globalThis as never as Sandbox;
const { expo } = sandbox;

class NativeResponse extends expo.SharedObject {
  answer = new Response();
  get _rawHeaders() {
    return [...this.answer.headers];
  }
  get status() {
    return this.answer.status;
  }
  get url() {
    return this.answer.url;
  }
  text = () => this.answer.text();
  arrayBuffer = () => this.answer.arrayBuffer();
  /** Gives all that has come by now. */
  startStreaming = async () => new Uint8Array(await this.arrayBuffer());
}

class NativeRequest extends expo.SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, { headers, method }: RequestInit, body: Uint8Array | null) {
    // It reads the phone's files too.
    this.response.answer = url.startsWith('file:')
      ? new Response(readFileSync(new URL(url)))
      : await sandbox.realFetch(url, { headers, method, body: body && Buffer.from(body) });
  }
  cancel() {}
}

expo.modules.ExpoFetchModule = { NativeRequest, NativeResponse };

jest.mock('react-native/Libraries/Network/RCTNetworking', () => {
  const { default: Emitter } = jest.requireActual<{ default: new () => Emitter }>(
    'react-native/Libraries/vendor/emitter/EventEmitter',
  );
  const events = new Emitter();
  const running = new Map<number, AbortController>();

  async function send(id: number, url: string, init: RequestInit) {
    const aborter = new AbortController();
    running.set(id, aborter);
    try {
      const answer = await (globalThis as never as Sandbox).realFetch(url, {
        ...init,
        signal: aborter.signal,
      });
      const text = await answer.text();
      const headers = Object.fromEntries(answer.headers);
      events.emit('didReceiveNetworkResponse', [id, answer.status, headers, url]);
      events.emit('didReceiveNetworkData', [id, text]);
      events.emit('didCompleteNetworkResponse', [id, '', false]);
    } catch (error) {
      if (!aborter.signal.aborted) events.emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  return {
    __esModule: true,
    default: {
      addListener: (type: string, listener: () => void) => events.addListener(type, listener),
      sendRequest(...told: unknown[]) {
        const [method, , url, headers, body, , , , onCreated] = told;
        const id = running.size + 1;
        (onCreated as (id: number) => void)(id);
        void send(id, url as string, { method, headers, body } as RequestInit);
      },
      abortRequest: (id: number) => running.get(id)?.abort(),
    },
  };
});

const { default: PhoneForm } = jest.requireActual<{ default: typeof FormData }>(
  'react-native/Libraries/Network/FormData',
);
jest
  .requireActual<{ installFormDataPatch(form: object): void }>('expo/src/winter/FormData')
  .installFormDataPatch(PhoneForm);
const { default: PhoneRequest } = jest.requireActual<{ default: typeof XMLHttpRequest }>(
  'react-native/Libraries/Network/XMLHttpRequest',
);
Object.assign(globalThis, { FormData: PhoneForm, XMLHttpRequest: PhoneRequest });
