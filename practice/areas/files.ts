import { randomUUID } from 'node:crypto';
import type { ossApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';

/** A file as the form brings it. */
export interface UploadedFile {
  name: string;
  type: string;
  bytes: Buffer;
}

const files = new Map<string, UploadedFile>();

export const findFile = (id: string) => files.get(id);

/** Gives the id under which the file is kept. */
export function keepFile(file: UploadedFile): string {
  const id = randomUUID();
  files.set(id, file);
  return id;
}

export const storage = play<typeof ossApi>({
  fileUpload({ file, filename }, session) {
    if (!file?.bytes?.length) throw new Refusal('上传的文件是空的');
    const name = filename ?? file.name;
    const id = keepFile({ ...file, name });
    return { id, path: session.fileAddress(id, name), size: file.bytes.length, name };
  },
});
