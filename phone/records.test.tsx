import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { Image } from 'react-native';
import { readList } from '../src/helpers/read';
import { navigation } from '../src/navigation/navigation';
import { startApp } from '../src/root/startApp';
import { answer, back, confirm, PATIENCE, phone, press, sees, signIn, type } from './hand';

jest.setTimeout(30_000);

const App = startApp();

/** Somebody whose records nobody has changed yet. */
let person: Employee;
let place = 20;

beforeEach(async () => {
  render(<App />);
  if (!phone.keychain.sessionId) await signIn('administrator', '0003');
  await sees('打卡');
  person = ((await readList(hr.employeeList())) ?? [])[place++];
});

const open = (route: 'EnoBasic' | 'Person' | 'PersonBasic' | 'PersonalBankAccount') =>
  act(async () => navigation.navigate(route, { person }));

const isGone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull(), PATIENCE);

test('who keeps the records pays somebody in another way, which is assigned once', async () => {
  await open('EnoBasic');
  for (const told of [/现金/, '已存在相同的[雇佣号，支付方式]']) {
    await press('添加支付方式');
    await press('现金', 'radio');
    await confirm();
    await sees(told);
  }
  await press(/^支付方式/);
  await press('置为主支付方式');
  const offered = () => screen.getAllByText(/^(更换|置为主支付方式)$/).map(({ props }) => props.children);
  await waitFor(() => expect(offered()).toEqual(['置为主支付方式', '更换']), PATIENCE);
  await press('停用');
  await sees('停用的 (1)');
});

test('somebody gets a second job, though not the same one twice', async () => {
  await open('EnoBasic');
  await press(/^职位/);
  for (const told of ['副总经理', '已存在相同的[雇佣号，职位]']) {
    await press('更多');
    await answer('添加');
    await press(/^添加职位/);
    await press('副总经理', 'radio');
    await confirm();
    await press('保存');
    await sees(told);
    await sees('0%');
  }
});

test('when the last place of work is deleted, the page offers nothing but to add one', async () => {
  await open('EnoBasic');
  await press(/^地点/);
  await press('删除');
  await sees(/^确定删除/);
  await answer('删除');
  await sees('居然一个也没有');
  await waitFor(() => expect(screen.queryByRole('button', { name: '更多' })).toBeNull(), PATIENCE);
  await press('添加');
  await sees('添加地点');
});

test('the terms of an employment are changed within the law', async () => {
  await open('EnoBasic');
  await press(/^雇佣信息/);
  await press('编辑');
  await type('试用期月数', '9');
  await press('保存');
  await sees(/试用期不得超过6个月/);
  await type('试用期月数', '6');
  await press('保存');
  await sees('6个月');
  await press('编辑');
  await type('试用期月数', '');
  await press('保存');
  await isGone('6个月');
  expect(screen.queryByText('个月')).toBeNull();
});

test('the last change of a record is withdrawn once that has been confirmed', async () => {
  await open('PersonBasic');
  await sees('以前的 (1)');
  await press('更多');
  await answer('变更撤销');
  await sees(/^确定撤销 \d{4}-\d\d-\d\d 开始的记录 吗？/);
  await answer('撤销');
  await isGone('以前的 (1)');
  await sees('未婚');
});

test('somebody gets a photo from the camera', async () => {
  await open('Person');
  await press(person.fullname ?? '');
  const pictures = () => screen.UNSAFE_queryAllByType(Image).length;
  const before = pictures();
  await answer('拍照');
  await waitFor(() => expect(pictures()).toBe(before + 1), PATIENCE);
});

test('the key of the phone leaves no pay behind that was typed', async () => {
  for (const row of ['超级工资表', /^薪酬表/, /^苏州工资表/, /^CH0002/, /^基本工资/]) await press(row);
  await type('基本工资', '9000');
  await back();
  await sees('是否保存？');
  // Once more closes the question, and not the form.
  await waitFor(async () => {
    await back();
    expect(screen.queryByText('是否保存？')).toBeNull();
  }, PATIENCE);
  await back();
  await answer('保存');
  await sees('9,000.00');
});
