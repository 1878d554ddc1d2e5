/** A browser can neither check a package nor install it. */
export const installPackage = async (_uri: string) => false;
