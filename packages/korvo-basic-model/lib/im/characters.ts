/** All but the characters that XML has a place for. People paste the others unseen, and services pass them on. */
const FORBIDDEN = /[^\t\n\r\x20-\uD7FF\uE000-\uFFFD\u{10000}-\u{10FFFF}]/gu;
const REFERENCE = /&#(?:x([\da-f]+)|(\d+));/gi;

/** A text as a chat server takes it. One forbidden character would end the connection. */
export const withoutForbidden = (text: string) => text.replace(FORBIDDEN, ' ');

/** More than anything that is said needs. At some 5,000 a browser gives up the whole answer. */
const DEEPEST = 100;
const TAG = /<(\/?)[^!?"'<>](?:"[^"<]*"|'[^'<]*'|[^"'<>])*>/g;

/** What lies too deep loses its tags, and stays as text. */
function flattened(xml: string) {
  let depth = 0;
  return xml.replace(TAG, (tag, closes) => {
    if (closes) return depth-- > DEEPEST ? '' : tag;
    const isTooDeep = depth >= DEEPEST;
    if (!tag.endsWith('/>')) depth++;
    return isTooDeep ? '' : tag;
  });
}

/**
 * An answer that can be parsed. One forbidden character, a reference to it, or a message that somebody has nested too
 * deep, would hide all of it.
 */
export const readableXml = (xml: string) =>
  flattened(withoutForbidden(xml)).replace(REFERENCE, (reference, hexadecimal, decimal) => {
    const code = hexadecimal ? Number.parseInt(hexadecimal, 16) : Number(decimal);
    return code > 0x10ffff || withoutForbidden(String.fromCodePoint(code)) === ' ' ? ' ' : reference;
  });
