export const REGEX_NUMBER = /^[0-9]*$/;
export const REGEX_INT = /^[+-]?[0-9]*$/;
export const REGEX_NUMERIC = /^[+-]?([0-9]*\.?[0-9]+|[0-9]+\.?[0-9]*)([eE][+-]?[0-9]+)?$/;
export const REGEX_CURRENTY = /(^-?(?:\d+|\d{1,3}(?:,\d{3})+)(?:\.\d{1,9})?$)/;
/** Region, two-digit birth year, month, day, sequence. */
export const REGEX_IDNO15 = /^[1-9]\d{7}(0\d|10|11|12)([0-2]\d|30|31)\d{3}$/;
/** Region, birth year, month, day, sequence, check character. */
export const REGEX_IDNO18 =
  /^[1-9]\d{5}(18|19|([23]\d))\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}[0-9Xx]$/;
export const REGEX_MOBILE = /^((\+)?86|((\+)?86)?)0?1\d{10}$/;
export const REGEX_PHONE1 = /^(?:0[1-9][0-9]{1,2}-)?[2-8][0-9]{6,7}$/;
export const REGEX_PHONE2 = /^((\+)?86|((\+)?86)?)0?1[34578]\d{9}$/;
/** What people sign in with. */
export const REGEX_LOGIN_MOBILE = /^(\+?86)?0?1[3-9]\d{9}$/;
export const REGEX_POSTCODE = /^[1-9]\d{5}$/;
export const REGEX_BANK_ACCOUNT = /^([1-9]{1})(\d{15}|\d{18})$/;
export const REGEX_NAME = /^[\u4E00-\u9FA5A-Za-z0-9\s]+(\xb7[\u4E00-\u9FA5A-Za-z0-9]+)*$/;
export const REGEX_CODE = /^\w+$/;
export const REGEX_EMAIL = /^([A-Za-z0-9_\-.])+@([A-Za-z0-9_\-.])+\.([A-Za-z]{2,8})$/;
export const REGEX_DATE =
  /^(^(\d{4}|\d{2})(-|\/|\.)\d{1,2}\3\d{1,2}$)|(^\d{4}\u5e74\d{1,2}\u6708\d{1,2}\u65e5$)$/;
export const REGEX_SPACE = /^\s+|\s+$/gm;
export const REGEX_LINE_BREAK = /([\n\r]+)/;
