import { expect, type Page } from '@playwright/test';
import { button, choose, chooseCity, chooseToday, confirm, retype, test } from './hand';
import { orderFault } from './practice';
import { signIn, signInAgain } from './signIn';

const refuse = { code: '5001', description: '系统繁忙' };

const open = (page: Page, row: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${row}`) })
    .last()
    .click();

async function openDeclaration(page: Page) {
  await button(page, '填报个人资料').click();
  await button(page, '个税专项附加扣除信息').click();
}

/** A row of the year's overview: a kind of deduction, and how many there are. */
const count = (page: Page, title: string, value: string) => button(page, `${title} ${value}`);

test('a child, a lease and a loan are declared, wait as a draft and go to the company', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openDeclaration(page);

  // The child is known, and nobody is asked for the name again.
  await open(page, '子女教育支出');
  await button(page, '添加子女教育支出').click();
  await page.getByText(/一诺$/).click();
  await expect(page.getByLabel('证件号码')).toHaveValue(/^320500/);
  await choose(page, '教育阶段', '义务教育');
  await chooseToday(page, '起始时间');
  await chooseToday(page, '结束时间');
  await choose(page, '就读国家', '中华人民共和国');
  await page.getByLabel('就读学校').fill('星湾学校');
  await button(page, '保存').click();
  await page.goBack();
  await expect(count(page, '子女教育支出', '1人')).toBeVisible();
  // Who is taken out by mistake is offered again.
  await open(page, '我的子女');
  await page.getByRole('button', { name: /一诺/ }).last().click();
  await button(page, '编辑').click();
  await button(page, '删除').click();
  await button(page, '添加子女').click();
  await page.getByText(/一诺$/).last().click();
  await button(page, '保存').click();
  await page.goBack();
  await expect(count(page, '我的子女', '1人')).toBeVisible();

  await open(page, '住房租金支出');
  await button(page, '添加住房租金支出').click();
  await chooseCity(page, '省市地区', '苏州市');
  await page.getByLabel('详细地址').fill('星湖街218号');
  await chooseToday(page, '租赁期起');
  await chooseToday(page, '租赁期止');
  await open(page, '出租方类型');
  await confirm(page);
  // Where somebody works is not taken from where they live.
  await button(page, '保存').click();
  await expect(page.getByText('请填写主要工作城市').first()).toBeVisible();
  await chooseCity(page, '主要工作城市', '南京市');
  await button(page, '保存').click();
  await page.goBack();
  await expect(count(page, '住房租金支出', '1处')).toBeVisible();

  await open(page, '住房贷款利息支出');
  await button(page, '编辑').click();
  await open(page, '证书类型');
  await confirm(page);
  await page.getByLabel('证书号码').fill('苏房权证第100号');
  await chooseCity(page, '省市地区', '南京市');
  await page.getByLabel('详细地址').fill('中山路1号');
  await open(page, '商业贷款');
  await page.getByLabel('贷款合同编号').fill('DK-2026-1');
  await chooseToday(page, '首次还款日期');
  await page.getByLabel('贷款期限').fill('三十年');
  await button(page, '保存').click();
  await expect(page.getByText('请填写贷款期限(月数)')).toBeVisible();
  await retype(page.getByLabel('贷款期限'), '360');
  await button(page, '保存').click();
  await expect(page.getByText('360个月')).toBeVisible();
  await page.goBack();
  await expect(count(page, '住房贷款利息支出', '1笔')).toBeVisible();

  // A service that fails costs nothing.
  await orderFault('employee', company, { operation: '/myWork/eventDraftSave', refuse });
  const [sent] = await Promise.all([
    page.waitForRequest(/\/eventDraftSave$/),
    button(page, '保存草稿').click(),
  ]);
  // Known or chosen, the service takes these ids as numbers.
  expect(sent.postDataJSON().event.zxfjkc.znjys[0]).toMatchObject({
    ...{ idTypeId: 1, regionId: 156, eduStageId: 2 },
    ...{ eduRegionId: 156, eduRegion: { countryId: 156 } },
  });
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await page.goBack();
  await button(page, '保存').click();
  await expect(button(page, '个税专项附加扣除信息')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await openDeclaration(page);
  await expect(count(page, '住房租金支出', '1处')).toBeVisible();
  await button(page, '提交').click();
  await confirm(page);
  await page.getByRole('tab', { name: '已提交' }).click();
  await expect(button(page, /个税专项附加扣除信息.*已提交/)).toBeVisible();

  // Until the company has looked it through, the next declaration goes on with it.
  await page.getByRole('tab', { name: '填报' }).click();
  await button(page, '个税专项附加扣除信息').click();
  await expect(count(page, '住房租金支出', '1处')).toBeVisible();
});

test('what the company has is read, taken over from last year and corrected', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, { operation: '/myTaxZxfjkc/personGet', refuse });
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '个税专项附加扣除').click();
  await button(page, '重试').click();
  await button(page, '赡养老人支出 2人').click();
  await expect(page.getByText('非独生子女，赡养人平均分摊，本年度月扣除金额1000元')).toBeVisible();
  await page.goBack();

  await button(page, '填报').click();
  await button(page, '复制上年').click();
  await button(page, '复制').click();
  await button(page, '住房租金支出 1处').click();
  await button(page, /星湖街/).click();
  await button(page, '编辑').click();
  await retype(page.getByLabel('详细地址'), '现代大道88号');
  await page.goBack();
  await button(page, '保存').last().click();
  await expect(page.getByText('现代大道88号').last()).toBeVisible();
  await button(page, '编辑').click();
  await button(page, '删除').click();
  await expect(page.getByText('居然一个也没有')).toBeVisible();
  await page.goBack();

  await button(page, '赡养老人支出 2人').click();
  // Whoever is taken for an only child for a moment loses nobody.
  const share = async (...choices: [row: string, turn: string][]) => {
    await button(page, /^独生子女|^非独生子女/).click();
    for (const [row, turn] of choices) {
      await open(page, row);
      await page.getByRole('slider').press(turn);
      await confirm(page);
    }
    await button(page, '保存').last().click();
  };
  await share(['是否独生子女', 'ArrowDown']);
  await expect(page.getByText('独生子女，全部由本人扣除')).toBeVisible();
  await share(['是否独生子女', 'ArrowUp'], ['分摊方式', 'ArrowUp']);
  await expect(page.getByText('非独生子女，赡养人平均分摊，本年度月扣除金额1000元')).toBeVisible();
  // Who is left shares what the others no longer do.
  await button(page, /晓梅$/).click();
  await button(page, '编辑').click();
  await button(page, '删除').click();
  await expect(page.getByText(/本年度月扣除金额2000元/)).toBeVisible();
  await page.goBack();

  const lastYear = new Date().getFullYear() - 1;
  const turnBack = async () => {
    await button(page, /年度$/).click();
    await page.getByRole('slider').press('ArrowDown');
    await confirm(page);
  };
  await turnBack();
  await button(page, '继续编辑').click();
  await expect(count(page, '住房租金支出', '无')).toBeVisible();
  await turnBack();
  await orderFault('employee', company, { operation: '/myTaxZxfjkc/get', refuse });
  await button(page, '放弃').click();
  await expect(button(page, '重试')).toBeVisible();
  // It would send the year that was there before.
  await expect(button(page, '提交')).toHaveCount(0);
  await button(page, '重试').click();
  await expect(count(page, '住房租金支出', '1处')).toBeVisible();
  await expect(button(page, `${lastYear}年度`)).toBeVisible();
});

test('a draft keeps what was entered, and goes out with what the company has got since', async ({ page }) => {
  await signIn(page, 'employee');
  await openDeclaration(page);
  await open(page, '我的配偶');
  await button(page, '编辑').click();
  await button(page, '删除').click();
  await page.goBack();
  await button(page, '保存草稿').click();
  await button(page, '个税专项附加扣除信息').click();
  await button(page, '复制上年').click();
  await button(page, '复制').click();
  await expect(count(page, '住房租金支出', '1处')).toBeVisible();
  await expect(count(page, '我的配偶', '无')).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: '草稿' }).click();
  const [sent] = await Promise.all([page.waitForRequest(/\/eventSubmit$/), button(page, '提交').click()]);
  const { zfzjs, spouse } = sent.postDataJSON().event.zxfjkc;
  expect(zfzjs).toHaveLength(1);
  expect(spouse).toBeUndefined();
});

test('in January the new year is declared, whatever was left of the last one', async ({ page }) => {
  const lastYear = new Date().getFullYear();
  const company = await signIn(page, 'employee');
  await openDeclaration(page);
  await button(page, '保存草稿').click();
  await expect(button(page, '个税专项附加扣除信息')).toBeVisible();

  await page.clock.install({ time: `${lastYear + 1}-01-01T00:10` });
  await signInAgain(page, 'employee', company);
  await openDeclaration(page);
  // Last year's is not copied over itself without a question.
  await button(page, '复制上年').click();
  await expect(page.getByText(`复制到${lastYear}年度？`)).toBeVisible();
  await button(page, '取消').click();
  await button(page, `${lastYear}年度`).click();
  await page.getByRole('slider').press('ArrowUp');
  await confirm(page);
  await expect(count(page, '赡养老人支出', '无')).toBeVisible();
  await button(page, '复制上年').click();
  await expect(count(page, '赡养老人支出', '2人')).toBeVisible();
  await expect(button(page, `${lastYear + 1}年度`)).toBeVisible();
  await button(page, '保存草稿').click();
  await expect(page.getByText(`${lastYear}年度的草稿将丢失`)).toBeVisible();
  await button(page, '取消').click();
  await page.goBack();
  await button(page, '个税专项附加扣除信息').click();
  await expect(button(page, `${lastYear}年度`)).toBeVisible();
});

test('a child is corrected at all stages of its education; what was taken back stays so once it is accepted', async ({
  page,
}) => {
  await signIn(page, 'employee');
  const year = new Date().getFullYear();
  const child = {
    name: '沈一诺',
    genderId: 1,
    idTypeId: 1,
    idTypeName: '居民身份证',
    idno: '320500201605141061',
  };
  const stage = (eduStageName: string, eduStageId: number) => ({
    ...{ ...child, birthDate: '2016-05-14', regionId: 156, regionName: '中华人民共和国' },
    ...{
      eduStageId,
      eduStageName,
      stageStartDate: '2022-09-01',
      stageEndDate: '2031-06-30',
      schoolName: '星湾学校',
    },
    ...{ eduRegionId: 156, eduRegion: { countryId: 156, countryName: '中华人民共和国' } },
  });
  const filed: Record<string, object[]> = { znjys: [stage('义务教育', 2), stage('高中教育', 3)] };
  const lease = { houseAddress: '星湖街218号' };
  const declared = (status: number, zxfjkc: object, submitTime: string) => ({
    ...{ eventType: 'ZXFJKC', status, submitTime, timeInsert: submitTime },
    dataText: JSON.stringify(zxfjkc),
  });
  const events = [declared(1, { year, zfzjs: [lease], before: { zfzjs: null } }, '2026-03-01 09:00:00')];
  const answerWith = (path: RegExp, data: unknown) =>
    page.route(path, (asked) =>
      asked.fulfill({ headers: { 'Access-Control-Allow-Origin': '*' }, json: { code: '2000', data } }),
    );
  await answerWith(/myTaxZxfjkc\/get$/, filed);
  await answerWith(/eventListFromMe$/, events);

  await openDeclaration(page);
  await button(page, '住房租金支出 1处').click();
  await button(page, /星湖街/).click();
  await button(page, '编辑').click();
  await button(page, '删除').click();
  await page.goBack();
  await button(page, '子女教育支出 2人').click();
  await button(page, /义务教育/).click();
  await button(page, '编辑').click();
  await retype(page.getByLabel('证件号码'), '320500201605141088');
  await button(page, '保存').click();
  await page.goBack();
  await page.goBack();
  await button(page, '提交').click();
  const [sent] = await Promise.all([page.waitForRequest(/\/eventSubmit$/), confirm(page)]);
  const { zxfjkc } = sent.postDataJSON().event;
  const corrected = { idno: '320500201605141088', genderId: 1 };
  expect(zxfjkc.znjys).toMatchObject([corrected, corrected]);

  // The first declaration is accepted, and the second one waits.
  filed.zfzjs = [lease];
  events.splice(0, 1, declared(2, {}, '2026-03-01 09:00:00'), declared(1, zxfjkc, '2026-03-02 09:00:00'));
  await button(page, '个税专项附加扣除信息').click();
  await expect(count(page, '子女教育支出', '2人')).toBeVisible();
  await expect(count(page, '住房租金支出', '无')).toBeVisible();
});
