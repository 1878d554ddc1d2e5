export const REGEX_Date = /^(?:(?:\d{4}|\d{2})([-/.])\d{1,2}\1\d{1,2}|\d{4}年\d{1,2}月\d{1,2}日)$/;
/** Blanks at either end of each line. */
export const REGEX_SPACE = /^\s+|\s+$/gm;
export const REGEX_CURRENTY = /^-?(?:\d+|\d{1,3}(?:,\d{3})+)(?:\.\d{1,9})?$/;
/** A digit with something behind it, anywhere. */
export const REGEX_NUMERIC = /\d./s;
/** Below zero. */
export const REGEX_NEGATIVE_NUMERIC = /^-(?=.*[1-9])\d+(?:\.\d+)?$/;
export const REGEX_INT = /^\+?\d+$/;
export const REGEX_LINE_BREAK = /[\r\n]+/;
/** The scheme may be missing. */
export const REGEX_HTTPS_URL =
  /(?:https?:\/\/)?(?:[^\s/@]+@)?[A-Za-z0-9.-]+(?::\d+)?(?:\/[^\s?#]*)?(?:\?[^\s#]*)?(?:#\S*)?$/;
/** Turns snake case into camel case. */
export const REGEX_UNDER_LINE = /_(\w)/g;
export const REGEX_CONTENT_TYPE_JSON = /application\/stream\+json.*/;
