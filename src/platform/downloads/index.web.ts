/** A browser keeps its downloads itself. */
export async function disposeDownloads(_session: string) {}
