import { copyFileSync, existsSync, mkdirSync, mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path/posix';

type Part = string | { uri: string };

/** The phone's files, kept in a folder of this computer. */
class Place {
  uri: string;

  constructor(...parts: Part[]) {
    this.uri = join(...parts.map((part) => (typeof part === 'string' ? part : part.uri)));
  }

  get exists() {
    return existsSync(this.uri);
  }

  delete() {
    rmSync(this.uri, { recursive: true });
  }
}

export class Directory extends Place {
  create() {
    mkdirSync(this.uri, { recursive: true });
  }
}

export class File extends Place {
  get parentDirectory() {
    return new Directory(dirname(this.uri));
  }

  async move(to: File) {
    renameSync(this.uri, to.uri);
    this.uri = to.uri;
  }

  async copy(to: File) {
    copyFileSync(this.uri, to.uri);
  }
}

const phone = mkdtempSync(join(tmpdir(), 'phone-'));
const folder = (name: string) => {
  const made = new Directory(phone, name);
  made.create();
  return made;
};

export const Paths = { document: folder('document'), cache: folder('cache') };

export const FileSystemSessionType = { FOREGROUND: 1 };

/** What the next download meets: bytes arrive whatever the status, and the line may break after them. */
export const line = { status: 200, breaks: false };

export const createDownloadResumable = (url: string, to: string) => ({
  async downloadAsync() {
    writeFileSync(to, url);
    if (line.breaks) throw new Error(`Unable to download file: NSErrorFailingURLStringKey=${url}`);
    return { status: line.status };
  },
});
