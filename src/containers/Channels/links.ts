/** An address of the web, without the full stop or bracket that may follow it. */
const LINK = /(https?:\/\/[\w~:/?#[\]@!$&'()*+,;=.%-]*[\w~/#=&%+-])/i;

/** Far more than anybody reads. Thousands would hold up a phone each time that the text is shown. */
const MOST_LINKS = 200;

/** Plain text and links by turns. */
export function byLinks(text: string) {
  const parts = text.split(LINK);
  return parts.length > 2 * MOST_LINKS ? [text] : parts;
}
