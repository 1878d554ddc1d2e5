import { File } from 'expo-file-system';
import { NativeModules } from 'react-native';
import { pathOf } from '../files';
import { isSameApplication, type PackageInfo } from './sameApplication';

interface Installer {
  startInstallActivityFromRN(path: string): void;
  /** Of the package at the path; without a path, of the running application. */
  readPackageFromRN?(path: string | null): Promise<PackageInfo | null>;
}

/** Gives whether the package went to the system's installer. Any that is not this application is deleted. */
export async function installPackage(uri: string): Promise<boolean> {
  const installer: Installer | undefined = NativeModules.NativeInstallModule;
  const path = pathOf(uri);
  const read = async (from: string | null) => installer?.readPackageFromRN?.(from).catch(() => null);
  if (!installer || !isSameApplication(await read(path), await read(null))) {
    new File(uri).delete();
    return false;
  }
  installer.startInstallActivityFromRN(path);
  return true;
}
