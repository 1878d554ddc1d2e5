import { expect, type Page } from '@playwright/test';
import { button, choose, chooseCity, chooseToday, retype, swipe, test, typeInto } from './hand';
import { orderFault } from './practice';
import { signIn, signInAgain } from './signIn';

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Chooses a photo. The practice service reads from the first one that it was a taxi. */
async function photograph(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, /拍发票$/).click();
  const buffer = Buffer.from(PIXEL, 'base64');
  await (await chooser).setFiles({ name: 'taxi.png', mimeType: 'image/png', buffer });
  await expect(page.getByRole('heading', { name: '添加发票' })).toBeVisible();
}

/** Keeps a request from the service until the result is called. */
async function holdBack(page: Page, operation: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**${operation}`, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

test('a photographed receipt is corrected, goes into a report, and is approved with it', async ({ page }) => {
  test.slow();
  const company = await signIn(page, 'employee');
  await button(page, '费用报销').click();
  await photograph(page);
  await expect(page.getByRole('button', { name: /^费用类型.*出租车/ })).toBeVisible();
  await retype(page.getByLabel('金额'), '0');
  await button(page, '保存并放入报销单').click();
  await expect(page.getByText('金额必须大于零').first()).toBeVisible();
  // Typed key by key behind what the form may have put there.
  await retype(page.getByLabel('金额'), '');
  await page.getByLabel('备注').fill('去机场接客户');
  // The day that was read stays too: without one, nothing could be saved.
  await choose(page, '费用类型', '停车费');
  await expect(page.getByLabel('备注')).toHaveValue('去机场接客户');
  await typeInto(page.getByLabel('金额'), '52.5');
  await button(page, '保存并放入报销单').click();
  await expect(page.getByText('￥370.50')).toBeVisible();
  await page.getByRole('button', { name: /部门读书会/ }).click();
  await expect(page.getByRole('button', { name: /^停车费.*￥52.50/ })).toBeVisible();
  await button(page, '提交').click();
  await expect(page.getByRole('button', { name: /部门读书会.*待审/ })).toBeVisible();

  await signInAgain(page, 'manager', company);
  await button(page, '审批').click();
  await page.getByRole('button', { name: /部门读书会/ }).click();
  await button(page, '同意').click();
  await expect(page.getByText('操作成功')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '已提交' }).click();
  await expect(page.getByRole('button', { name: /部门读书会.*审批通过/ })).toBeVisible();
});

test('a receipt whose answer was lost is not kept twice, and one that was given up not at all', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await button(page, '费用发票').click();
  await photograph(page);
  await orderFault('employee', company, { operation: '/myReceipt/add', isLost: true });
  await button(page, '保存').click();
  await page.getByText('知道了').click();
  await button(page, '保存').click();
  await expect(page.getByText(/发票号码 .* 已存在/)).toBeVisible();
  await page.getByText('保存', { exact: true }).last().click();
  await expect(page.getByText(/您最近的发票：出租车 ￥46.00/)).toBeVisible();
  await page.getByText('取消', { exact: true }).last().click();
  await button(page, '取消').click();
  await expect(page.getByRole('button', { name: /^出租车/ })).toHaveCount(2);

  await photograph(page);
  await orderFault('employee', company, { operation: '/myReceipt/warningCheck', delay: 1500 });
  const added = page.waitForRequest('**/myReceipt/add', { timeout: 3000 });
  await button(page, '保存').click();
  await button(page, '取消').click();
  await expect(added).rejects.toThrow();

  // Who leaves while it is being kept for a report is not offered to save it once more.
  await photograph(page);
  await retype(page.getByLabel('金额'), '52.5');
  await orderFault('employee', company, { operation: '/myReceipt/warningCheck', delay: 1500 });
  await button(page, '保存并放入报销单').click();
  await button(page, '取消').click();
  await expect(page.getByText('已经发出的内容不会撤回')).toBeVisible();
  await expect(page.getByText('已放入报销单')).toBeVisible();
});

test('a receipt that was photographed for one report comes into no other', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '已提交' }).click();
  await button(page, '复制到草稿').click();
  await page.getByRole('tab', { name: '报销单' }).click();
  await page.getByRole('button', { name: /部门读书会/ }).click();
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();
  await photograph(page);
  const keep = await holdBack(page, '/myReceipt/batchAdd');
  const kept = page.waitForResponse('**/myReceipt/batchAdd');
  await button(page, '保存').last().click();
  await expect(page.getByRole('progressbar', { name: '正在保存...' })).toBeVisible();
  await button(page, '取消').click();
  await button(page, '返回').click();
  await button(page, '返回').click();
  await page.getByRole('button', { name: /部门聚餐/ }).click();
  keep();
  await kept;
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();
  await expect(page.getByRole('button', { name: /^餐费/ }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: /^出租车/ })).toHaveCount(0);
});

test('who is not content with what was read has people read it again, and need not wait for them', async ({
  page,
}) => {
  await signIn(page, 'employee');
  await button(page, '费用发票').click();
  await photograph(page);
  const reading = page.getByRole('progressbar', { name: '正在识别...' });
  await page.getByText('不满意，重新识别').click();
  await expect(reading).toBeVisible();
  await button(page, '取消').click();
  await expect(page.getByRole('heading', { name: '费用发票' })).toBeVisible();
  await expect(reading).toBeHidden({ timeout: 2000 });

  await photograph(page);
  await retype(page.getByLabel('金额'), '1');
  await page.getByText('不满意，重新识别').click();
  await expect(page.getByText('识别成功')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByLabel('金额')).toHaveValue('220.50');
});

test('a photo that could not be read is kept with its receipt', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '费用发票').click();
  await page.route('**/receiptRecognize/apply', async (route) => {
    const response = await route.fetch();
    const { data, ...answer } = await response.json();
    await route.fulfill({ response, json: { ...answer, data: [{ ...data[0], receipt: null }] } });
  });
  await photograph(page);
  await typeInto(page.getByLabel('金额'), '60');
  await choose(page, '费用类型', '出租车');
  await chooseToday(page, '发生日期');
  await button(page, '保存').click();
  await page.getByRole('button', { name: /￥60.00/ }).click();
  await expect(button(page, '查看发票图片')).toBeVisible();
});

test('a receipt is told line by line, with the classes that go with each expense', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await button(page, '费用发票').click();
  await page.getByRole('button', { name: /^出租车/ }).click();
  await button(page, '增加明细').click();
  await page
    .getByRole('button', { name: /^费用类型/ })
    .last()
    .click();
  await page.getByRole('radio', { name: '火车票' }).click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByRole('button', { name: /^席别/ }).click();
  await expect(page.getByRole('radio', { name: '二等座' })).toBeVisible();
  await expect(page.getByRole('radio', { name: '经济舱' })).toBeHidden();
  await button(page, '取消').click();
  await button(page, '删除#2明细').click();
  await button(page, '保存').last().click();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page.getByRole('button', { name: /^出租车.*￥46.00/ })).toBeVisible();

  // Opened again while its correction is still on its way, it comes as corrected.
  await page.getByRole('button', { name: /^出租车/ }).click();
  await retype(page.getByLabel('金额'), '64');
  await orderFault('employee', company, { operation: '/myReceipt/update', delay: 2500 });
  const sent = page.waitForRequest('**/myReceipt/update');
  await button(page, '保存').last().click();
  await sent;
  await button(page, '返回').click();
  await button(page, '直接返回').click();
  await page.getByRole('button', { name: /^出租车/ }).click();
  await page.getByLabel('备注').fill('客户会议');
  await expect(page.getByLabel('金额')).toHaveValue('64.00');
  await button(page, '保存').last().click();

  // Not every service gives several lines a type for the whole.
  await page.route('**/myReceipt/detailGet', async (route) => {
    const response = await route.fetch();
    const { data, ...answer } = await response.json();
    const [line] = data.lines;
    const receipt = {
      ...data,
      head: { ...data.head, expTypeId: null, expTypeName: null },
      lines: [line, line],
    };
    await route.fulfill({ response, json: { ...answer, data: receipt } });
  });
  await page.getByRole('button', { name: /^出租车/ }).click();
  await expect(page.getByRole('button', { name: /^费用类型.*\(明细\)/ })).toBeVisible();
  await button(page, '保存').last().click();
  await expect(page.getByRole('button', { name: /明细.*￥128.00/ })).toBeVisible();
});

test('a report of a business trip is made of receipts, gets a further expense, and is submitted', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await button(page, '申请').click();
  await button(page, '报销申请').click();
  await page.getByRole('checkbox', { name: '全选' }).click();
  await button(page, '下一步').click();
  await expect(page.getByText('￥364.00')).toBeVisible();
  await button(page, '下一步').dblclick();
  await page.getByRole('radio', { name: '有出差' }).click();
  await button(page, '下一步').click();
  await page.getByRole('radio', { name: '出差同行人' }).click();
  await button(page, '下一步').click();
  await expect(page.getByText('必须添加至少一个同行人').first()).toBeVisible();
  await page.getByRole('radio', { name: '仅我本人' }).click();
  await button(page, '下一步').click();
  await choose(page, '类型', '长途汽车');
  await chooseToday(page, '开始日期');
  await chooseCity(page, '目的城市', '南京市');
  await button(page, '下一步').click();
  await expect(page.getByLabel('费用用途')).toHaveValue('出差');
  await retype(page.getByLabel('费用用途'), '南京培训');
  await button(page, '保存').click();

  await page.getByRole('button', { name: /南京培训/ }).click();
  await expect(page.getByRole('button', { name: /^差旅行程.*苏州市-南京市/ })).toBeVisible();
  await button(page, /增加明细/).click();
  await page.getByRole('button', { name: /^费用类型/ }).click();
  await expect(page.getByRole('radio', { name: '出租车' })).toBeHidden();
  await page.getByRole('radio', { name: '停车费' }).click();
  await button(page, '确定').click();
  await page.getByLabel('费用金额').fill('20.5');
  await chooseToday(page, '发生日期');
  await orderFault('employee', company, {
    operation: '/myReportDraft/lineAdd',
    refuse: { code: '3000', description: '请稍后再试' },
  });
  await button(page, '保存').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByRole('button', { name: /^停车费.*￥20.50/ })).toBeVisible();
  await expect(page.getByText('￥384.50')).toBeVisible();

  await button(page, /增加明细/).click();
  await choose(page, '费用类型', '住宿费');
  const spent = page.getByLabel('费用金额');
  const claimed = page.getByLabel('申请报销额');
  for (const amount of [spent, claimed]) await typeInto(amount, '80');
  await chooseCity(page, '住宿城市', '南京市');
  await chooseToday(page, '入住日期');
  await chooseToday(page, '离店日期');
  // The year slips, and is put right.
  for (const key of ['ArrowDown', 'ArrowUp']) {
    await page.getByRole('button', { name: /^入住日期/ }).click();
    await page.getByRole('slider').first().press(key);
    await button(page, '确定').click();
  }
  await spent.press('End');
  await spent.pressSequentially('0');
  await expect(claimed).toHaveValue('800');
  await retype(claimed, '900');
  await button(page, '保存').click();
  await expect(page.getByText('不得大于800')).toBeVisible();
  await retype(claimed, '800');
  const stay = page.waitForRequest('**/myReportDraft/lineAdd');
  await button(page, '保存').click();
  const { detail } = (await stay).postDataJSON().line;
  expect(detail).toMatchObject({ reimbursementClaimed: '800.00', endTime: detail.startTime, hotelNights: 1 });
  await expect(page.getByText('￥1184.50')).toBeVisible();
  await button(page, '提交').click();
  await expect(page.getByRole('button', { name: /南京培训.*待审/ })).toBeVisible();
});

test('where no report is being written, a photographed receipt begins one', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '报销单' }).click();
  await button(page, '删除').click();
  await button(page, '删除').last().click();
  await expect(page.getByText('居然一个也没有')).toBeVisible();
  await photograph(page);
  await button(page, '保存并放入报销单').click();
  await expect(page.getByRole('heading', { name: '新增报销单' })).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);

  // What is corrected meanwhile goes into the report as it is by then.
  await page.getByRole('checkbox', { checked: true }).getByRole('button').click();
  await retype(page.getByLabel('金额'), '16');
  await orderFault('employee', company, { operation: '/myReceipt/notReportedListGet', delay: 4000 });
  await button(page, '保存').last().click();
  const made = page.waitForRequest('**/myReport/add');
  for (const step of ['新报销单中的发票', '有出差吗？', '费用用途']) {
    await button(page, '下一步').click();
    await expect(page.getByText(step).last()).toBeVisible();
  }
  await page.goBack();
  await expect(page.getByText('有出差吗？')).toBeVisible();
  await button(page, '下一步').click();
  await button(page, '保存').click();
  await expect(page.getByRole('button', { name: /￥16.00.*市内办事/ })).toBeVisible();
  expect((await made).postDataJSON().report.grossAmount).toBe(16);

  // Who goes on while a report is being saved is not taken away from where they are.
  await button(page, '删除').click();
  await button(page, '删除').last().click();
  await expect(page.getByText('居然一个也没有')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '费用发票').click();
  await swipe(page, page.getByRole('button', { name: /^出租车/ }).first());
  await page.getByText('放进报销单').first().click();
  for (const step of ['新报销单中的发票', '有出差吗？', '费用用途']) {
    await button(page, '下一步').click();
    await expect(page.getByText(step).last()).toBeVisible();
  }
  const save = await holdBack(page, '/myReport/add');
  await button(page, '保存').click();
  for (const place of ['有出差吗？', '新报销单中的发票', '选择发票加入报销单', '没有更多发票了']) {
    // A second press within 50 ms is none to the header: people are slower.
    await button(page, '返回').click({ delay: 60 });
    await expect(page.getByText(place).last()).toBeVisible();
  }
  save();
  await expect(page.getByText('已保存')).toBeVisible();
  await expect(page.getByText('已保存')).toBeHidden();
  await expect(page.getByRole('heading', { name: '费用发票' })).toBeVisible();
});
