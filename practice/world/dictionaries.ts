import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';

/** Rows as "id name", or grouped under the row that they belong to. */
type Table = string | Record<string, string>;

/** Clients know some of these ids: genders, document types, Chinese, travel facilities and their grades, 156 for China. */
const TABLES: Record<string, Table> = {
  dic_gender: '1 女, 2 男, 4 未说明的性别',
  dic_marital_status: '1 未婚, 2 已婚, 3 丧偶, 4 离婚',
  dic_politics_status: '1 中共党员, 2 中共预备党员, 3 共青团员, 4 民主党派成员, 12 无党派人士, 13 群众',
  dic_nation:
    '1 汉族, 2 蒙古族, 3 回族, 4 藏族, 5 维吾尔族, 6 苗族, 7 彝族, 8 壮族, 9 布依族, 10 朝鲜族, 11 满族, 12 侗族, 13 瑶族, 14 白族, 15 土家族, 16 哈尼族, 17 哈萨克族, 18 傣族, 19 黎族, 20 傈僳族, 21 佤族, 22 畲族, 23 高山族, 24 拉祜族, 25 水族, 26 东乡族, 27 纳西族, 28 景颇族, 29 柯尔克孜族, 30 土族',
  dic_language:
    '1 汉语, mn 蒙古语, bo 藏语, ug 维吾尔语, ko 朝鲜语, en 英语, ja 日语, de 德语, fr 法语, ru 俄语, es 西班牙语',
  dic_blood_type: '1 A型, 2 B型, 3 O型, 4 AB型, 5 其他',
  dic_eye_color: '1 黑色, 2 棕色, 3 蓝色, 4 绿色, 5 灰色',
  dic_hair_color: '1 黑色, 2 棕色, 3 金色, 4 红色, 5 灰白',
  dic_skin_color: '1 黄色, 2 白色, 3 棕色, 4 黑色',
  dic_animal_sign: '1 鼠, 2 牛, 3 虎, 4 兔, 5 龙, 6 蛇, 7 马, 8 羊, 9 猴, 10 鸡, 11 狗, 12 猪',
  dic_star_sign:
    '1 白羊座, 2 金牛座, 3 双子座, 4 巨蟹座, 5 狮子座, 6 处女座, 7 天秤座, 8 天蝎座, 9 射手座, 10 摩羯座, 11 水瓶座, 12 双鱼座',
  dic_disability: '1 一级, 2 二级, 3 三级, 4 四级',
  dic_job_injury_grade: '1 一级, 2 二级, 3 三级, 4 四级, 5 五级, 6 六级, 7 七级, 8 八级, 9 九级, 10 十级',
  dic_social_relation: '1 配偶, 2 父亲, 3 母亲, 4 子女, 5 兄弟姐妹, 6 朋友, 7 同事, 8 其他亲属',
  dic_family_relation: '1 父亲, 2 母亲, 3 祖父, 4 祖母, 5 外祖父, 6 外祖母',
  dic_edu: {
    '10 研究生': '11 博士研究生, 14 硕士研究生',
    '20 本科和专科': '21 大学本科, 31 大学专科',
    '40 中等教育': '41 中等专科, 44 职业高中, 47 技工学校, 61 普通高中',
    '70 初中及以下': '71 初中, 81 小学',
  },
  dic_degree: '1 名誉博士, 2 博士, 3 硕士, 4 学士',
  dic_edu_stage:
    '1 学前教育阶段, 2 义务教育, 3 高中阶段教育, 4 高等教育, 5 大学专科, 6 大学本科, 7 硕士研究生, 8 博士研究生',
  dic_prof_title: {
    '10 工程技术人员': '11 正高级工程师, 12 高级工程师, 13 工程师, 14 助理工程师, 15 技术员',
    '20 会计人员': '21 正高级会计师, 22 高级会计师, 23 会计师, 24 助理会计师',
    '30 经济专业人员': '31 正高级经济师, 32 高级经济师, 33 经济师, 34 助理经济师',
    '40 技能人员': '41 高级技师, 42 技师, 43 高级工, 44 中级工, 45 初级工',
  },
  dic_qualification_type:
    '1 专业技术人员职业资格准入类, 2 专业技术人员职业资格水平评价类, 3 技能人员职业资格准入类, 4 技能人员职业资格水平评价类',
  dic_certificate:
    '1 法律职业资格, 2 注册会计师, 3 教师资格, 4 注册建筑师, 5 一级建造师, 6 注册计量师, 7 注册安全工程师, 8 计算机技术与软件专业技术资格, 9 会计专业技术资格, 10 经济专业技术资格, 11 焊工, 12 电工, 13 装配钳工',
  dic_employ_type: '1 正式员工, 2 合同工, 3 劳务派遣, 4 实习生, 5 退休返聘, 6 攸关人员',
  dic_first_employment_type: '1 非首次就业, 2 应届毕业生首次就业, 3 其他首次就业',
  dic_work_time_type: '1 标准工时制, 2 综合计算工时制, 3 不定时工作制',
  dic_pay_method: '1 银行转账, 2 现金, 3 支票',
  dic_salary_base: '1 年薪制, 2 一般',
  dic_bank_type:
    '1 中国工商银行, 2 中国农业银行, 3 中国银行, 4 中国建设银行, 5 交通银行, 6 招商银行, 7 中信银行, 8 浦发银行, 9 兴业银行, 10 中国民生银行, 11 中国光大银行, 12 平安银行, 13 中国邮政储蓄银行, 14 江苏银行, 15 苏州银行',
  dic_receipt_type:
    '1 增值税专用发票, 2 增值税普通发票, 3 增值税电子普通发票, 4 火车票, 5 航空运输电子客票行程单, 6 出租车发票, 7 客运汽车票, 8 船票, 9 过路费发票, 10 定额发票, 11 其他',
  dic_facility_type: '1 铁路, 3 飞机, 5 长途汽车, 7 轮船, 9 住宿',
  dic_service_grade:
    '10 商务座, 11 一等座, 12 二等座, 13 高级软卧, 14 软卧, 15 硬卧, 17 软座, 18 硬座, 31 头等舱, 32 公务舱, 33 经济舱, 51 一等舱, 52 二等舱, 53 三等舱, 70 经济型, 71 一星级, 72 二星级, 73 三星级, 74 四星级, 75 五星级',
  dic_currency: '1 人民币, 2 美元, 3 欧元, 4 日元, 5 港元',
  dic_country_region:
    '156 中华人民共和国, 344 中国香港, 446 中国澳门, 158 中国台湾, 392 日本, 410 韩国, 702 新加坡, 458 马来西亚, 764 泰国, 704 越南, 356 印度, 840 美国, 124 加拿大, 826 英国, 250 法国, 276 德国, 380 意大利, 724 西班牙, 528 荷兰, 643 俄罗斯, 36 澳大利亚, 554 新西兰, 76 巴西, 710 南非',

  code_rating_model_rate: '1 优秀, 2 良好, 3 合格, 4 待改进, 5 不合格',
  code_grade_series: '1 管理序列, 2 专业序列, 3 技能序列',
  code_manager_level: '1 高层, 2 中层, 3 基层',
  code_importance: '1 重要, 2 一般, 3 次要',
  code_job_family: '1 管理, 2 研发, 3 生产, 4 营销, 5 职能',
  code_action_reason: '1 业务调整, 2 个人申请, 3 晋升, 4 轮岗',
  code_project: '1 智能仓储一期, 2 产线改造, 3 新一代控制器, 4 客户门户',
  code_cost_center: '1 管理费用, 2 研发费用, 3 制造费用, 4 销售费用',
};

const ID_TYPES = {
  '156 中华人民共和国': '1 居民身份证, 2 中国护照',
  '344 中国香港': '21 港澳居民居住证, 23 港澳居民来往内地通行证, 25 香港永久性居民身份证',
  '446 中国澳门': '27 澳门特别行政区永久性居民身份证',
  '158 中国台湾': '5 台湾居民来往大陆通行证, 6 台湾居民居住证',
  '840 美国': '41 外国护照, 42 外国人永久居留身份证',
};

function readRows(text: string, parentId?: string): DicRow[] {
  return text.split(', ').map((row) => {
    const [id, name] = row.split(' ');
    return parentId ? { id, name, parentId } : { id, name };
  });
}

const readTable = (table: Table): DicRow[] =>
  typeof table === 'string'
    ? readRows(table)
    : Object.entries(table).flatMap(([parent, children]) => {
        const [row] = readRows(parent);
        return [row, ...readRows(children, String(row.id))];
      });

export const dictionaries = new Map(Object.entries(TABLES).map(([name, table]) => [name, readTable(table)]));

export const idTypes = Object.entries(ID_TYPES).flatMap(([country, types]) => {
  const [{ id, name }] = readRows(country);
  return readRows(types).map((row) => ({ ...row, countryRegionId: id, countryRegionName: name }));
});
dictionaries.set('dic_id_type', idTypes);

/** The name that the dictionary gives an id, as services join it to their records. */
export const dicName = (table: string, id: unknown) =>
  dictionaries.get(table)?.find((row) => row.id === String(id))?.name;
