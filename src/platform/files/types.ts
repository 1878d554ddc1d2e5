import type { Id } from '@vorund/korvo-util';

/** A file that a service keeps: `filePath` serves it, `fileName` is what people call it. */
export interface StoredFile {
  filePath?: string | null;
  fileName?: string;
  fileId?: Id;
}

export interface DownloadOptions {
  headers?: Record<string, string>;
  /** The file goes into the cache of this session, and goes when the session ends. */
  session?: string;
  onProgress?(bytes: number, total: number): void;
}

export interface Download {
  /** Of the answer. The file is there with 200 only. */
  status: number;
  uri: string;
}

/** The name is for a browser, which gives files addresses without one. */
export type OpenFile = (uri: string, name?: string) => Promise<void>;
