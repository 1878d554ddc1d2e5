import { expect, test } from 'vitest';
import { checkBy } from '../checkBy';
import { maskString } from '../maskString';
import {
  bankAccountValidator,
  codeValidator,
  emailValidator,
  idnoValidator,
  mobileValidator,
  nameValidator,
  numberValidator,
  phoneValidator,
  postCodeValidator,
} from '../validators';

/** All that a validator tells its callback. */
function told(validate: (field: never) => void, field: object) {
  const messages: unknown[][] = [];
  validate({ rule: {}, callback: (...args: unknown[]) => messages.push(args), ...field } as never);
  return messages;
}

const VALID = [[]];

test.each([
  ['请填写正确的手机号码', mobileValidator, '+8616612345678', '21234567890'],
  ['请填写正确的电话号码', phoneValidator, '010-62345678', '16612345678'],
  ['请填写正确的电话号码', phoneValidator, '15812345678', '010-12345678'],
  ['请填写6位数的邮政编码', postCodeValidator, '100084', '000084'],
  ['请填写正确的银行账号', bankAccountValidator, '6222021234567890123', '62220212345678901'],
  ['请填写正确的邮箱地址', emailValidator, 'a.b-c@d.com', 'a.b@com'],
  ['请输入中文、英文或数字', nameValidator, '买买提·艾力', '买买提·'],
  ['请输入数字', numberValidator, '0123', '12a'],
  ['请输入数字、英文字母或下划线', codeValidator, 'a_1', 'a-1'],
])('%s', (message, validate, right, wrong) => {
  expect(told(validate, { value: right })).toEqual(VALID);
  expect(told(validate, { value: wrong })).toEqual([[message]]);
});

test('an empty value is wrong only where it is required, a long one before any pattern', () => {
  expect(told(mobileValidator, { value: '' })).toEqual(VALID);
  expect(told(phoneValidator, { rule: { required: true } })).toEqual([['务必录入']]);
  expect(told(idnoValidator, { rule: { required: true, message: '请填' }, value: '' })).toEqual([['请填']]);
  expect(told(nameValidator, { rule: { max: 4 }, value: '一二三四-' })).toEqual([['不得超过4个字符']]);
});

test.each([
  ['a man', { value: '11010519900307777X', genderId: 2 }],
  ['a woman', { value: '110105199003077702', genderId: '1' }],
  ['a man as a woman', { value: '11010519900307777X', genderId: '1' }, '身份证号和性别不一致'],
  ['a wrong gender before a wrong check', { value: '110105199003077771' }, '身份证号和性别不一致'],
  ['neither looked at', { value: '110105199003077771', ignoreGenderVerify: true }],
  ['a wrong check', { value: '110105199003077771', genderId: '4' }, '非法证件号'],
  ['a small x', { value: '11010519900307777x', genderId: '2' }, '非法证件号'],
  ['month 13', { value: '110105199013077771', genderId: '2' }, '身份证号位数缺少'],
  ['17 digits', { value: '11010519900307777', genderId: '2' }, '身份证号位数缺少'],
  ['19 digits', { value: '1101051990030777711', genderId: '2' }, '身份证号位数多填'],
  ['15 digits', { value: '110105900307777' }],
  ['a passport', { value: 'E1234', idTypeId: 2 }],
  ['a document of no kind', { value: 'E1234', idTypeId: null }],
])('identity number: %s', (_, field, message?: string) => {
  expect(told(idnoValidator, field)).toEqual(message ? [[message]] : VALID);
});

test.each([
  ['all', '张三', '**'],
  ['idno', '11010519900307777X', '**************777X'],
  ['idno', '110105900307777', '***********7777'],
  ['idno', 'E1234567', null],
  ['mobile', '13812345678', '138****5678'],
  ['email', 'zhangsan@a.com', 'z****n@a.com'],
  ['email', 'san.zh@a.com', 'san.****h@a.com'],
  ['email', 'z@a.com', 'z@a.com'],
  ['bank', '6222021234567890', '************7890'],
  ['bank', '6222 0212 3456 7890', '***************7890'],
  ['bank', '123', '***'],
  ['birthdate', '1990-03-07', '****-03-07'],
  ['birthdate', '', null],
  ['other', 'text', 'text'],
  ['all', 123, null],
])('masked as %s, %s is %s', (kind, text, masked) => {
  expect(maskString(text, kind)).toBe(masked);
});

test('a rule is for what people type, not for what the company has already', () => {
  const check = checkBy(nameValidator, { max: 10, known: '王䶮' });
  expect(['王䶮', '李䶮'].map(check)).toEqual([undefined, '请输入中文、英文或数字']);
});
