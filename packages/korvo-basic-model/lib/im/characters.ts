/** All but the characters that XML has a place for. People paste the others unseen, and services pass them on. */
const FORBIDDEN = /[^\t\n\r\x20-\uD7FF\uE000-\uFFFD\u{10000}-\u{10FFFF}]/gu;
const REFERENCE = /&#(?:x([\da-f]+)|(\d+));/gi;

/** A text as a chat server takes it. One forbidden character would end the connection. */
export const withoutForbidden = (text: string) => text.replace(FORBIDDEN, ' ');

/** An answer that can be parsed. One forbidden character, or a reference to it, would hide all of it. */
export const readableXml = (xml: string) =>
  withoutForbidden(xml).replace(REFERENCE, (reference, hexadecimal, decimal) => {
    const code = hexadecimal ? Number.parseInt(hexadecimal, 16) : Number(decimal);
    return code > 0x10ffff || withoutForbidden(String.fromCodePoint(code)) === ' ' ? ' ' : reference;
  });

/** More than anything that is said needs. */
const DEEPEST = 100;
const TAG = /<!\[CDATA\[.*?\]\]>|<(\/?)[^!?"'<>](?:"[^"<]*"|'[^'<]*'|[^"'<>])*>/gs;

/**
 * An answer that a browser reads to its end: it gives up where somebody has nested a message some 5,000 deep. What lies too
 * deep loses its tags, and stays as text.
 */
export function flatXml(xml: string) {
  let depth = 0;
  return xml.replace(TAG, (tag, closes?: string) => {
    if (closes === undefined) return tag;
    if (closes) return depth-- > DEEPEST ? '' : tag;
    const isTooDeep = depth >= DEEPEST;
    if (!tag.endsWith('/>')) depth++;
    return isTooDeep ? '' : tag;
  });
}
