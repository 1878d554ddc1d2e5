/** An address of the web, without the full stop or bracket that may follow it. */
const LINK = /(https?:\/\/[\w~:/?#[\]@!$&'()*+,;=.%-]*[\w~/#=&%+-])/i;

/** Plain text and links by turns. */
export const byLinks = (text: string) => text.split(LINK);
