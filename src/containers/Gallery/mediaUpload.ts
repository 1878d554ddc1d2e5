import { addFile, type LocalFile } from '@vorund/korvo-basic-model/lib/uploadFile';
import { type Json, succeeded } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import { DOMParser } from '@xmldom/xmldom';
import { v4 as uuid } from 'uuid';
import { MEDIA_SERVICE } from '../../config/settings';

interface Upload extends Omit<LocalFile, 'name'> {
  sessionId: string;
  name?: string;
}

/** Keeps a file with the media service, and records it. Gives the record; nothing after a failure, which is logged. */
export async function mediaUpload({ sessionId, uri, type, name }: Upload): Promise<Json> {
  try {
    const form = new FormData();
    await addFile(form, { uri, type, name: name || uuid() });
    const reply = await fetch(`${MEDIA_SERVICE}/feldarMedia/uploadFiles.htm`, { method: 'POST', body: form });
    const files = [{ ...storedFileIn(await reply.text()), operation: 'ADD' }];
    const answer = await basicApi.sysFilesSave({ sessionId, files });
    if (!succeeded(answer)) throw new Error(`${answer.code} ${answer.description}`);
    return answer.data?.[0];
  } catch (error) {
    console.error('[mediaUpload]', error);
  }
}

/** What the service tells of the first file that it keeps. */
function storedFileIn(xml: string) {
  const [file] = new DOMParser().parseFromString(xml, 'text/xml').getElementsByTagName('file');
  const textOf = (name: string) => file?.getElementsByTagName(name)[0]?.textContent ?? null;
  return { path: textOf('path'), name: textOf('srcName'), size: textOf('size') ?? 0 };
}
