const UNITS = ['B', 'KB', 'MB', 'GB'];

/** A count of bytes as people read it, such as "1.4 MB". */
export function sizeText(bytes: number) {
  const unit = Math.min(Math.floor(Math.log(Math.max(bytes, 1)) / Math.log(1024)), UNITS.length - 1);
  return `${Number((bytes / 1024 ** unit).toFixed(1))} ${UNITS[unit]}`;
}
