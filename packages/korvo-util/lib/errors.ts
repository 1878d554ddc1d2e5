import type { Envelope } from './envelope';

type OnError = (answer: Envelope<null>) => void;

/** The envelope that stands for a thrown error. */
export function failureOf(error: unknown): Envelope<null> {
  const { message, code } = (error ?? {}) as { message?: unknown; code?: string | number };
  if (message === 'Failed to fetch') {
    return { code: '-1000', description: '网络异常，请检查服务器', data: null };
  }
  const hasText = typeof message === 'string' && message !== '';
  return { code: code || '-9999', description: hasText ? message : '未知异常', data: null };
}

/** Logs a thrown error and hands its envelope to `onError`. Never throws, whatever `onError` does. */
export function handleError(error: unknown, onError?: OnError, toEnvelope = failureOf) {
  console.log('[@vorund/korvo-util/lib/index handleError]', error);
  try {
    onError?.(toEnvelope(error));
  } catch (failure) {
    console.log('[@vorund/korvo-util/lib/index handleError]', failure);
  }
}
