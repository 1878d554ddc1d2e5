import { idString, isSameId } from './idString';
import {
  REGEX_BANK_ACCOUNT,
  REGEX_CODE,
  REGEX_EMAIL,
  REGEX_IDNO15,
  REGEX_IDNO18,
  REGEX_MOBILE,
  REGEX_NAME,
  REGEX_NUMBER,
  REGEX_PHONE1,
  REGEX_PHONE2,
  REGEX_POSTCODE,
} from './patterns';

interface Field {
  rule: { required?: boolean; message?: string; max?: number };
  value?: string | null;
  /** Called once: with what is wrong, or with nothing. */
  callback(message?: string): void;
}

/** Only a field that holds something is tested; an empty one is wrong when it is required. */
const validator =
  <F extends Field>(faultOf: (value: string, field: F) => string | undefined) =>
  (field: F) => {
    const { rule, value, callback } = field;
    const fault = value ? faultOf(value, field) : rule.required && (rule.message || '务必录入');
    if (fault) callback(fault);
    else callback();
  };

type Test = (value: string, field: Field) => string | undefined;

const matches =
  (message: string, ...patterns: RegExp[]): Test =>
  (value) =>
    patterns.some((pattern) => pattern.test(value)) ? undefined : message;

/** The rule's `max` goes before the test. */
const limited =
  (test: Test): Test =>
  (value, field) => {
    const { max } = field.rule;
    return typeof max === 'number' && value.length > max ? `不得超过${max}个字符` : test(value, field);
  };

/** For any text that is not too long. */
export const textValidator = validator(limited(() => undefined));
export const mobileValidator = validator(matches('请填写正确的手机号码', REGEX_MOBILE));
export const phoneValidator = validator(matches('请填写正确的电话号码', REGEX_PHONE1, REGEX_PHONE2));
export const postCodeValidator = validator(matches('请填写6位数的邮政编码', REGEX_POSTCODE));
export const bankAccountValidator = validator(matches('请填写正确的银行账号', REGEX_BANK_ACCOUNT));
export const emailValidator = validator(matches('请填写正确的邮箱地址', REGEX_EMAIL));
export const nameValidator = validator(limited(matches('请输入中文、英文或数字', REGEX_NAME)));
export const numberValidator = validator(limited(matches('请输入数字', REGEX_NUMBER)));
export const codeValidator = validator(limited(matches('请输入数字、英文字母或下划线', REGEX_CODE)));

/** The resident identity card among the kinds of identity document. */
export const IdnoTypeId = '1';

interface IdnoField extends Field {
  idTypeId?: string | number | null;
  genderId?: string | number | null;
  ignoreGenderVerify?: boolean;
  ignoreCheckCharacter?: boolean;
}

/** The genders that an even or odd sequence number stands for; "4" goes with both. */
const GENDERS = [
  ['1', '4'],
  ['2', '4'],
];

export const idnoValidator = validator((value, { idTypeId = IdnoTypeId, genderId, ...ignore }: IdnoField) => {
  if (!isSameId(idTypeId, IdnoTypeId)) return;
  if (value.length > 18) return '身份证号位数多填';
  if (!REGEX_IDNO18.test(value) && !REGEX_IDNO15.test(value)) return '身份证号位数缺少';
  if (value.length === 15 || ignore.ignoreGenderVerify) return;
  if (!GENDERS[Number(value[16]) % 2].includes(idString(genderId) as string)) return '身份证号和性别不一致';
  if (!ignore.ignoreCheckCharacter && value[17] !== checkCharacter(value)) return '非法证件号';
});

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** The last character that GB 11643 gives to an identity number. */
const checkCharacter = (idno: string) =>
  '10X98765432'[WEIGHTS.reduce((sum, weight, place) => sum + weight * Number(idno[place]), 0) % 11];
