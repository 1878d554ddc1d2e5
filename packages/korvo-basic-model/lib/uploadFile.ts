import type { Json } from '@vorund/korvo-util';
import { ossApi } from '@vorund/korvo-ws-api';
import { post } from '@vorund/korvo-ws-api/lib/utils/post';

/** A file on the device, and the record that the service makes of it. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

export interface StoredFile {
  id: string;
  path: string;
  size: number;
  name: string;
}

const TEXTS_BEFORE = ['sessionId', 'filename', 'cid', 'dir'];
const FLAGS = ['isPublicRead', 'isMd5'];
const TEXTS_AFTER = ['expireDelay', 'expireTimeunit', 'converterKey'];

/** Sends a file to the storage service as a multipart form. */
export async function uploadFile(args: Record<string, Json> = {}) {
  const form = new FormData();
  const addTexts = (names: string[]) => {
    for (const name of names) if (typeof args[name] === 'string') form.append(name, args[name]);
  };
  await addFile(form, args.file);
  addTexts(TEXTS_BEFORE);
  for (const name of FLAGS) form.append(name, args[name] === 1 ? '1' : '0');
  addTexts(TEXTS_AFTER);

  return post({
    prefix: '[@vorund/korvo-basic-model/lib/oss ossFileUpload()]',
    url: `${ossApi.getHost()}/file/upload`,
    fields: args,
    init: { body: form },
  });
}

/**
 * A browser's form wants a Blob; a phone's reads the file itself. It would write a Chinese name in percents, which no
 * service turns back, but leaves alone what stands in the name of the field.
 */
export async function addFile(form: FormData, { uri, type, name }: LocalFile) {
  if ('getParts' in form)
    form.append(`file"; filename="${name.replace(/["\r\n]/g, '_')}`, { uri, type } as never);
  else form.append('file', new Blob([await (await fetch(uri)).blob()], { type }), name);
}
