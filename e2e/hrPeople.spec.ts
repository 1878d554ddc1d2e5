import { expect, type Page } from '@playwright/test';
import { button, choose, chooseToday, confirm, retype, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { signIn } from './signIn';

const openEmployees = async (page: Page) => {
  await button(page, 'ruvi').click();
  await page.getByRole('tab', { name: '员工' }).click();
};

test('a newcomer is registered at the door, though a colleague has the same name, and found among 5,000', async ({
  page,
}) => {
  const company = await signIn(page, 'groupOfficer');
  await openEmployees(page);
  await expect(page.getByText('员工 (5000)')).toBeVisible();
  await button(page, '添加员工').click();

  await button(page, '保存').click();
  await expect(page.getByText('务必选择', { exact: true })).not.toHaveCount(0);
  const idno = '11010519491231002X';
  await choose(page, '性别', '男');
  await page.getByLabel('身份证号').fill(idno);
  await button(page, '保存').click();
  await expect(page.getByText('身份证号和性别不一致')).toBeVisible();
  async function fillIn() {
    await page.getByLabel('姓名').fill('王敏');
    await choose(page, '性别', '女');
    await page.getByLabel('身份证号').fill(idno);
    await page.getByLabel('手机号').fill('13912345678');
    await chooseToday(page, '入职日期');
  }
  await fillIn();
  await button(page, '保存').click();
  await page.getByText('取消', { exact: true }).click();
  await expect(page.getByText('注册员工')).toHaveCount(0);
  await button(page, '添加员工').click();
  await fillIn();
  await button(page, /^部门/).last().click();
  await page.getByRole('checkbox', { name: '财务部', exact: true }).click();
  await confirm(page);

  const operation = '/employee/simpleRegister';
  await orderFault('groupOfficer', company, { operation, refuse: { code: '5001', description: '系统繁忙' } });
  await button(page, '保存').click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByText('已有名为王敏的员工')).toBeVisible();
  await confirm(page);
  await expect(page.getByText('员工 (5001)')).toBeVisible();

  await page.getByPlaceholder('搜索').fill('wangm');
  await expect(button(page, /^王敏.*CH5001.*财务部/)).toBeVisible();
  await page.getByPlaceholder('搜索').fill('5001');
  await button(page, /CH5001/).click();
  await expect(page.getByText(idno).first()).toBeVisible();
  const headers = { 'Access-Control-Allow-Origin': '*' };
  for (const data of [null, { countryRegionId: null }]) {
    const answer = { headers, json: { code: '2000', data } };
    await page.route(/\/person\/taxRelatedGet$/, (asked) => asked.fulfill(answer), { times: 1 });
    await button(page, /^涉税信息/).click();
    await button(page, '编辑').click();
    await expect(button(page, /^国家地区.*中华人民共和国/)).toBeVisible();
    await page.goBack();
    await page.goBack();
  }
  await button(page, /^工号.*CH5001/).click();
  await page.getByLabel('工号').last().fill('CH9001');
  await button(page, '保存修改').click();
  await expect(button(page, /^工号.*CH9001/)).toBeVisible();
});

test('nothing of one person is shown or saved under the next', async ({ page }) => {
  const company = await signIn(page, 'administrator');
  await openEmployees(page);
  const open = (pno: string) => button(page, new RegExp(pno)).click();
  await open('CH0002');
  const chooser = page.waitForEvent('filechooser');
  await button(page, '黄静').click();
  await (await chooser).setFiles('docs/screens.png');
  const photo = page.locator('img[src*="/file/"]').filter({ visible: true });
  await expect(photo).toHaveCount(1);
  await button(page, /^涉税信息/).click();
  const idno = page.getByText(/^\d{17}[\dX]$/).filter({ visible: true });
  const former = await idno.innerText();
  await page.goBack();
  await page.goBack();

  await open('CH0003');
  await expect(button(page, /^工号.*CH0003/)).toBeVisible();
  await expect(photo).toHaveCount(0);
  await expect(page.getByText(former).filter({ visible: true })).toHaveCount(0);
  await orderFault('administrator', company, { operation: '/person/taxRelatedGet', status: 502 });
  await button(page, /^涉税信息/).click();
  await expect(button(page, '编辑')).toHaveCount(0);
  await button(page, '重试').click();
  await expect(idno).not.toHaveText(former);

  await button(page, '编辑').click();
  await choose(page, '国家地区', '中国香港');
  await expect(page.getByText(/^\[证件类型\]需为"港澳居民居住证"/)).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByText('请选择证件类型').first()).toBeVisible();
  await choose(page, '证件类型', '港澳居民居住证');
  // Each document has a number of its own.
  await button(page, '保存').click();
  await expect(page.getByText('请填写身份证件号码').first()).toBeVisible();
  await page.getByLabel('证件号码').fill('810000199003070014');
  // The list fits on the screen, and shows the rows far above the chosen one too.
  await choose(page, '银行行别', '苏州银行');
  await choose(page, '银行行别', '招商银行');
  await button(page, '保存').click();
  await expect(button(page, '编辑')).toBeVisible();
  await expect(page.getByText('中国香港').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('苏州分行营业部').filter({ visible: true })).toBeVisible();
});

test('a salary and the working hours are changed from today on, and keep their history', async ({
  page,
  openAnother,
}) => {
  const openSalary = async (page: Page) => {
    await openEmployees(page);
    await button(page, /CH0002/).click();
    await button(page, '更多').click();
    await page.getByText('核定薪酬').click();
  };
  const company = await signIn(page, 'administrator');
  await openSalary(page);
  await expect(page.getByText('以前的 (1)')).toBeVisible();
  await button(page, '更多').last().click();
  await page.getByText('变更', { exact: true }).click();
  await button(page, /^职级/).click();
  await expect(page.getByRole('radio', { name: 'M4' })).toBeChecked();
  // A request that comes in has the grades read again, while another one is being chosen.
  await orderFault('administrator', company, { operation: '/sys/gradeListGet', delay: 1000 });
  const asked = page.waitForRequest(/gradeListGet/);
  const answered = page.waitForResponse(/gradeListGet/);
  await orderNotice('administrator', company, 'af#afnotify', {});
  await asked;
  await page.getByRole('radio', { name: 'M5' }).click();
  await answered;
  await page.waitForTimeout(300);
  await confirm(page);
  await expect(button(page, /^职级.*M5/)).toBeVisible();
  await page.getByLabel('核定年薪额').fill('240000');
  // A slip in the way to say it takes nothing of what was typed.
  for (const key of ['ArrowDown', 'ArrowUp']) {
    await button(page, /^核定/).click();
    await page.getByRole('slider').press(key);
    await confirm(page);
  }
  const refuse = { code: '5001', description: '系统繁忙' };
  await orderFault('administrator', company, { operation: '/hrObject/salaryChange', refuse });
  await button(page, '保存').click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByText('￥240,000.00')).toBeVisible();
  await expect(page.getByText('以前的 (2)')).toBeVisible();
  const elsewhere = await openAnother();
  await signIn(elsewhere, 'administrator', company);
  await openSalary(elsewhere);
  await expect(elsewhere.getByText('￥240,000.00')).toBeVisible();
  // Who withdraws the same change a moment later withdraws no other.
  for (const one of [page, elsewhere]) {
    await button(one, '更多').last().click();
    await one.getByText('变更撤销').click();
    await button(one, '撤销').click();
    if (one === elsewhere) await one.getByText('知道了').click();
    await expect(one.getByText('￥240,000.00')).toHaveCount(0);
    await expect(one.getByText('以前的 (1)')).toBeVisible();
  }
  await page.goBack();

  await button(page, /^工作信息/).click();
  await button(page, /^通用/).click();
  await button(page, '变更与历史').click();
  await button(page, '更多').last().click();
  await page.getByText('变更', { exact: true }).click();
  await choose(page, '工时类型', '不定时工作制');
  await button(page, '保存').click();
  await expect(page.getByText('以前的 (1)')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('不定时工作制').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('工作', { exact: true }).filter({ visible: true })).toBeVisible();
});

test('a raise that is yet to come is corrected, and not the salary of today', async ({ page }) => {
  await signIn(page, 'administrator');
  await openEmployees(page);
  await button(page, /CH0002/).click();
  await button(page, '更多').click();
  const data = [
    { id: '1', yearSalay: 120000, dateFrom: '2020-03-01', dateTo: '2098-12-31' },
    { id: '2', yearSalay: '150000.0000', dateFrom: '2099-01-01' },
  ];
  const answer = { headers: { 'Access-Control-Allow-Origin': '*' }, json: { code: '2000', data } };
  await page.route(/\/hrObject\/salaryListGet$/, (asked) => asked.fulfill(answer));
  await page.getByText('核定薪酬').click();
  await button(page, '更多').last().click();
  await button(page, '编辑').click();
  await button(page, '2099-01-01 开始的记录').click();
  await expect(page.getByLabel('核定年薪额')).toHaveValue('150000');
  await retype(page.getByLabel('核定年薪额'), '155000');
  const [sent] = await Promise.all([page.waitForRequest(/\/salaryUpdate$/), button(page, '保存').click()]);
  expect(sent.postDataJSON().salary).toMatchObject({ id: '2', yearSalay: 155000, dateFrom: '2099-01-01' });
});

test('the cost of who works for two units is shared among them', async ({ page }) => {
  await signIn(page, 'administrator');
  await openEmployees(page);
  await button(page, /CH0002/).click();
  await button(page, /^工作信息/).click();
  await button(page, '添加部门').click();
  await page.getByRole('checkbox', { name: '财务部', exact: true }).click();
  await confirm(page);
  await button(page, /^部门.*财务部/).click();
  await button(page, '更多').click();
  await page.getByText('修改分摊比列').click();
  async function turn(share: RegExp, key: string) {
    await button(page, share).click();
    await page.getByRole('slider').press(key);
    await confirm(page);
  }
  await turn(/^分摊比例.*100%/, 'ArrowUp');
  await button(page, '保存').click();
  await expect(page.getByText('百分百之和必须等于100')).toBeVisible();
  await turn(/^分摊比例 0%/, 'ArrowDown');
  await button(page, '保存').click();
  for (const share of ['99%', '1%']) await expect(page.getByText(share, { exact: true })).toBeVisible();
});

test('what fits a person for their work is entered as the company asks for it', async ({ page }) => {
  await signIn(page, 'administrator');
  await openEmployees(page);
  await button(page, /CH0002/).click();
  await button(page, '更多').click();
  await page.getByText('工作适任信息').click();
  await button(page, /^教育与项目.*智能仓储一期 +2015.09~2017.06/).click();
  await button(page, '添加教育与项目').click();
  await page.getByText('添加项目经历').click();
  await button(page, '保存').click();
  await expect(page.getByText('请选择项目名称').first()).toBeVisible();
  await page.getByLabel('项目名称').fill('客户门户');
  await chooseToday(page, '开始日期');
  await page.goBack();
  await page.getByText('继续编辑').click();
  await button(page, '保存').click();
  await expect(page.getByText('#2 项目经历')).toBeVisible();
  await button(page, '删除').last().click();
  await button(page, '删除').last().click();
  await expect(page.getByText('#2 项目经历')).toHaveCount(0);
  await expect(page.getByText('智能仓储一期').filter({ visible: true })).toBeVisible();
});
