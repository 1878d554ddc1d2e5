import { readdirSync, readFileSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';
import { savePicture } from '../album';
import { download, findFile } from '../files';
import { installPackage } from '../installer';
import { line, Paths } from './phoneFiles';

const album = vi.hoisted(() => vi.fn());
const native = vi.hoisted(() => ({ NativeInstallModule: undefined as object | undefined }));

vi.mock('expo-file-system', () => import('./phoneFiles'));
vi.mock('expo-file-system/legacy', () => import('./phoneFiles'));
vi.mock('expo-intent-launcher', () => ({}));
vi.mock('expo-media-library/legacy', () => ({ saveToLibraryAsync: album }));
vi.mock('react-native', () => ({ NativeModules: native, Platform: { OS: 'android' } }));

const filesIn = ({ uri }: { uri: string }) =>
  readdirSync(uri, { recursive: true, withFileTypes: true }).flatMap((entry) =>
    entry.isFile() ? entry.name : [],
  );

beforeEach(() => {
  for (const folder of Object.values(Paths)) {
    folder.delete();
    folder.create();
  }
  Object.assign(line, { status: 200, breaks: false });
});

test('a download can be found under its id and name once it is whole, and a new one takes its place', async () => {
  const file = { fileId: 7, fileName: '发票 (1).pdf' };
  await download({ ...file, filePath: 'old' });
  const { uri } = await download({ ...file, filePath: 'new' });
  expect(findFile(file)).toBe(uri);
  expect(readFileSync(uri, 'utf8')).toBe('new');
  expect(uri).toMatch(/\/Download\/7\/发票 \(1\)\.pdf$/);
  expect(findFile({ ...file, fileId: 8 })).toBeUndefined();
});

test('nothing stays of a refused or broken download', async () => {
  const file = { fileId: 7, fileName: 'a.pdf', filePath: 'x' };
  line.status = 404;
  expect((await download(file)).status).toBe(404);
  line.breaks = true;
  await expect(download(file)).rejects.toThrow(/^Failed to fetch$/);
  expect([...filesIn(Paths.document), ...filesIn(Paths.cache)]).toEqual([]);
});

test.each([
  ['../..', 'a.pdf'],
  ['7', '../../../a.pdf'],
  ['..', '..'],
  ['%2e%2e%2f', '..%2fa'],
  [undefined, undefined],
])('a file of the id %j and the name %j stays in the download folder', async (fileId, fileName) => {
  const { uri } = await download({ fileId, fileName, filePath: 'x' });
  expect(uri.startsWith(`${Paths.document.uri}/Download/`)).toBe(true);
  expect(uri).not.toMatch(/%|\/\.\./);
});

test.each([
  ['0c6f41e2-91b7', '0c6f41e2-91b7.jpg'],
  [undefined, 'picture.jpg'],
  ['发票.png', '发票.png'],
])('a picture named %j reaches the album as %s', async (fileName, name) => {
  expect(await savePicture({ url: 'x', fileName })).toBe(200);
  expect(album).toHaveBeenLastCalledWith(expect.stringMatching(new RegExp(`/${name}$`)));
});

const own = { packageName: 'com.nuvala.employee', certificates: ['ab', 'cd'] };

test.each([
  ['the application itself', { ...own, certificates: ['cd', 'ab'] }, true],
  ['another application', { ...own, packageName: 'com.other' }, false],
  ['a package signed by another', { ...own, certificates: ['ab', 'ef'] }, false],
  ['an unsigned package', { ...own, certificates: [] }, false],
  ['what is no package', null, false],
])('%s is installed or deleted', async (_, info, isInstalled) => {
  const start = vi.fn();
  native.NativeInstallModule = {
    startInstallActivityFromRN: start,
    readPackageFromRN: async (path: string | null) => (path === null ? own : info),
  };
  const { uri } = await download({ fileId: 'apk', fileName: 'new.apk', filePath: 'x' });
  expect(await installPackage(uri)).toBe(isInstalled);
  expect(start.mock.calls).toEqual(isInstalled ? [[uri]] : []);
  expect(filesIn(Paths.document)).toEqual(isInstalled ? ['new.apk'] : []);
});

test('a phone that cannot read packages installs none', async () => {
  const start = vi.fn();
  native.NativeInstallModule = { startInstallActivityFromRN: start };
  const { uri } = await download({ fileId: 'apk', fileName: 'new.apk', filePath: 'x' });
  expect(await installPackage(uri)).toBe(false);
  expect(start).not.toHaveBeenCalled();
  expect(filesIn(Paths.document)).toEqual([]);
});
