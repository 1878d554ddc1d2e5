import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { NativeModules } from 'react-native';
import { photographReceipt } from '../src/containers/Expense/photographReceipt';
import { readList } from '../src/helpers/read';
import { navigation } from '../src/navigation/navigation';
import { pick } from '../src/navigation/pick';
import { startApp } from '../src/root/startApp';
import { answer, back, comeBack, confirm, PATIENCE, phone, press, sees, signIn, type } from './hand';

jest.setTimeout(30_000);

const ELSEWHERE = { latitude: 31.35, longitude: 120.7362 };
const OFFICE_WIFI = '5c:e8:83:1a:40:e1';
const inSight = (): string | undefined => navigation.getCurrentRoute()?.name;

const App = startApp();

// The first journey signs in; the others are launched with the session that the phone has kept.
beforeEach(async () => {
  render(<App />);
  if (!phone.keychain.sessionId) await signIn('employee', '0001');
  await sees('打卡');
});

test.each([
  ['at the office, where the phone itself finds out the place without satellites', {}],
  ['through the Wi-Fi of the office', { place: ELSEWHERE, bssid: OFFICE_WIFI }],
])('punches in %s, and goes back with the key of the phone', async (_, found) => {
  Object.assign(phone, { seesSatellites: false }, found);
  await press('打卡');
  await waitFor(() => expect(screen.getAllByRole('button', { name: '签到' }).at(-1)).toBeEnabled(), PATIENCE);
  const sent = jest.spyOn(globalThis as never as { realFetch: typeof fetch }, 'realFetch');
  const button = screen.getAllByRole('button', { name: '签到' }).at(-1) as never;
  // A slow phone hands over both taps of a double one before it draws anything.
  for (const _ of ['first', 'second'])
    if (!fireEvent(button, 'startShouldSetResponderCapture')) fireEvent.press(button);
  await sees('打卡成功');
  expect(sent.mock.calls.filter(([url]) => String(url).endsWith('/myTime/punch'))).toHaveLength(1);
  sent.mockRestore();
  while (inSight() !== 'Works') await back();
});

test('who comes back to the client is looked for again, though nobody was found meanwhile', async () => {
  const { place } = phone;
  phone.place = null;
  await press('打卡');
  await sees('定位失败，请重试');
  phone.place = place;
  await comeBack();
  await sees('查看地理位置');
});

test('who has switched off that the phone is located reads so, and can try again', async () => {
  phone.isLocationOn = false;
  await press('打卡');
  await sees('定位服务没有开启');
  await answer('知道了');
  phone.isLocationOn = true;
  await press('重试');
  await sees('查看地理位置');
});

test('the key of the phone closes a picker on whatever level it is', async () => {
  void pick('EmployeeSelectModal', {});
  for (const unit of ['组织架构', '研发中心']) await press(unit);
  await sees('平台开发部');
  await back();
  expect(inSight()).toBe('Works');
});

test('photographs a receipt, which the service gets no larger than it needs, for who still waits', async () => {
  phone.allowsCamera = false;
  void photographReceipt();
  await answer('拍照');
  await answer('知道了');

  phone.allowsCamera = true;
  for (const source of ['拍照', '刚才的照片']) {
    phone.wasEnded = source !== '拍照';
    const opened = photographReceipt();
    await answer(source);
    await opened;
    const files = [{ width: 800, fileId: expect.any(String) }];
    expect(navigation.getCurrentRoute()).toMatchObject({ name: 'SelfReceiptPhoto', params: { files } });
    await back();
  }

  // Who has gone elsewhere meanwhile is not called back.
  const left = photographReceipt();
  await answer('拍照');
  await press('费用发票');
  await left;
  expect(inSight()).toBe('SelfExpReceipts');
});

test('a question goes with the screens that it stood over when Android draws the client anew', async () => {
  const photographed = photographReceipt();
  await sees('拍照');
  const { restarts } = phone;
  screen.unmount();
  // Nothing waits for its answer any more.
  await photographed;
  render(<App />);
  await sees('打卡');
  expect(screen.queryByText('拍照')).toBeNull();
  // Else neither camera nor album would open again.
  expect(phone.restarts).toBe(restarts + 1);
});

test('asks for leave through pickers and wheels', async () => {
  await press('请假');
  await press(/^请假类型/);
  await press('年休假', 'radio');
  await confirm();
  await type('描述', '陪父母体检');
  await press('多天', 'radio');
  await press(/^开始日期/);
  await sees('确定');
  // A wheel that is still coming up stays.
  await waitFor(async () => {
    await back();
    expect(screen.queryByText('确定')).toBeNull();
  }, PATIENCE);
  for (const row of [/^开始日期/, /^截止日期/]) {
    await press(row);
    await confirm();
  }
  await sees(/^\d+个工作日$/);
  await press('提交');
  await sees('已提交');
});

test('writes to a colleague, who has it in the archive of the server', async () => {
  for (const name of ['通讯录', '研发中心', '平台开发部', '郑静', '发消息']) await press(name);
  fireEvent.changeText(await screen.findByPlaceholderText('写点什么...'), '周报在路上');
  await press('发送');
  await sees('周报在路上');
  await waitFor(() => expect(screen.queryByText('等待发送')).toBeNull(), PATIENCE);
});

test('a download that failed can be started again', async () => {
  const file = { fileId: '1', fileName: '行程单.pdf', filePath: null as never };
  act(() => navigation.navigate('FileDownloadModal', { file }));
  await press('继续下载');
  await press('继续下载');
  await press('关闭');
  expect(inSight()).not.toBe('FileDownloadModal');
});

test('a grade that was chosen before is handed back whole', async () => {
  const [grade] = (await readList(hr.gradeList())) ?? [];
  const chosen = pick('GradeSelectModal', { value: grade.id });
  await sees(grade.name ?? '');
  await confirm();
  expect(await chosen).toEqual(grade);
});

test('who asks for a new version reads whether there is one', async () => {
  act(() => navigation.navigate('MySetup'));
  await press(/^版本/);
  await sees('当前已是最新版本');

  const network = globalThis as never as { realFetch: typeof fetch };
  const { realFetch } = network;
  const newer = { version: '99.1', packageFileName: 'newer.apk' };
  network.realFetch = async (url, init) =>
    String(url).includes('/public/get')
      ? new Response(JSON.stringify({ code: '2000', data: newer }))
      : realFetch(url, init);
  await press(/^版本/);
  await sees(/99\.1/);
  await answer('立即更新');
  await sees('newer.apk');
  network.realFetch = realFetch;
});

test('a phone that is signed out gets no more notices: the service forgets it while the session stands', async () => {
  const logoutFromRnCallback = (_: boolean, tell: (...told: string[]) => void) =>
    void setTimeout(tell, 50, 'huawei', 'token');
  NativeModules.NativePushModule = { logoutFromRnCallback };
  const network = globalThis as never as { realFetch: typeof fetch };
  const { realFetch } = network;
  const codes: string[] = [];
  network.realFetch = async (url, init) => {
    const answer = await realFetch(url, init);
    if (String(url).endsWith('/deleteHwpushToken')) codes.push((await answer.clone().json()).code);
    return answer;
  };
  act(() => navigation.navigate('MySetup'));
  await press('退出登录');
  await screen.findByPlaceholderText('手机号', {}, PATIENCE);
  network.realFetch = realFetch;
  expect(codes).toEqual(['2000']);
});
