/** What the system reads out of a package. */
export interface PackageInfo {
  packageName?: string;
  /** Digests of the certificates that it is signed with. */
  certificates?: string[];
}

/** Whether a package is the application itself in another version: it has its name and was signed by the same hand. */
export function isSameApplication(one?: PackageInfo | null, own?: PackageInfo | null): boolean {
  const signers = one?.certificates ?? [];
  const ownSigners = own?.certificates ?? [];
  return (
    Boolean(one?.packageName) &&
    one?.packageName === own?.packageName &&
    signers.length > 0 &&
    [...signers].sort().join() === [...ownSigners].sort().join()
  );
}
