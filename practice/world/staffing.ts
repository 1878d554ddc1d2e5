/** The departments of a company and who works there: a job and how many people have it. The first one leads. */
interface Department {
  name: string;
  short: string;
  parent?: string;
  /** Where its people work, when that is not the headquarters. */
  location?: string;
  staff: Record<string, number>;
}

export const DEPARTMENTS: Department[] = [
  { name: '总经理办公室', short: '总经办', staff: { 总经理: 1, 副总经理: 2, 行政专员: 3 } },
  { name: '人力资源部', short: '人力', staff: { 人力资源总监: 1, 薪酬专员: 3, 招聘专员: 4, 考勤专员: 2 } },
  { name: '财务部', short: '财务', staff: { 财务总监: 1, 会计: 5, 出纳: 2 } },
  { name: '研发中心', short: '研发', staff: { 研发总监: 1, 行政专员: 1 } },
  {
    name: '平台开发部',
    short: '平台',
    parent: '研发中心',
    staff: { 部门经理: 1, 软件工程师: 22, 测试工程师: 6 },
  },
  {
    name: '移动开发部',
    short: '移动',
    parent: '研发中心',
    staff: { 部门经理: 1, 软件工程师: 14, 设计师: 4 },
  },
  {
    name: '硬件开发部',
    short: '硬件',
    parent: '研发中心',
    staff: { 部门经理: 1, 硬件工程师: 12, 测试工程师: 4 },
  },
  { name: '制造中心', short: '制造', location: '昆山工厂', staff: { 制造总监: 1, 计划员: 4 } },
  {
    name: '装配一车间',
    short: '装一',
    parent: '制造中心',
    location: '昆山工厂',
    staff: { 车间主任: 1, 班组长: 4, 装配工: 48 },
  },
  {
    name: '装配二车间',
    short: '装二',
    parent: '制造中心',
    location: '昆山工厂',
    staff: { 车间主任: 1, 班组长: 3, 装配工: 40 },
  },
  {
    name: '质量部',
    short: '质量',
    parent: '制造中心',
    location: '昆山工厂',
    staff: { 部门经理: 1, 质检员: 14 },
  },
  {
    name: '仓储物流部',
    short: '仓储',
    parent: '制造中心',
    location: '昆山工厂',
    staff: { 部门经理: 1, 仓库管理员: 8, 司机: 6 },
  },
  { name: '营销中心', short: '营销', staff: { 营销总监: 1, 市场专员: 6 } },
  {
    name: '华东销售部',
    short: '华东',
    parent: '营销中心',
    location: '上海办事处',
    staff: { 部门经理: 1, 销售代表: 16 },
  },
  {
    name: '华南销售部',
    short: '华南',
    parent: '营销中心',
    location: '深圳办事处',
    staff: { 部门经理: 1, 销售代表: 12 },
  },
  {
    name: '华北销售部',
    short: '华北',
    parent: '营销中心',
    location: '北京办事处',
    staff: { 部门经理: 1, 销售代表: 10 },
  },
  {
    name: '客户服务部',
    short: '客服',
    parent: '营销中心',
    staff: { 部门经理: 1, 客服专员: 14, 维修工程师: 9 },
  },
];

/** The grade that each job begins at. */
export const JOBS: Record<string, string> = {
  总经理: 'M5',
  副总经理: 'M4',
  人力资源总监: 'M3',
  财务总监: 'M3',
  研发总监: 'M3',
  制造总监: 'M3',
  营销总监: 'M3',
  部门经理: 'M2',
  车间主任: 'M2',
  班组长: 'M1',
  行政专员: 'P2',
  薪酬专员: 'P3',
  招聘专员: 'P3',
  考勤专员: 'P2',
  会计: 'P3',
  出纳: 'P2',
  软件工程师: 'P4',
  测试工程师: 'P3',
  硬件工程师: 'P4',
  设计师: 'P3',
  计划员: 'P2',
  质检员: 'P2',
  市场专员: 'P3',
  销售代表: 'P3',
  客服专员: 'P2',
  维修工程师: 'P3',
  装配工: 'T1',
  仓库管理员: 'T1',
  司机: 'T2',
};

/** The letter of a grade names its series. `series` is the row of the code table. */
export const GRADE_SERIES = [
  { letter: 'M', levels: 5, series: '1' },
  { letter: 'P', levels: 8, series: '2' },
  { letter: 'T', levels: 4, series: '3' },
];

export const LOCATIONS = [
  { name: '苏州总部', address: '江苏省苏州市工业园区星湖街328号创意产业园5栋' },
  { name: '昆山工厂', address: '江苏省苏州市昆山市玉山镇城北大道1288号' },
  { name: '上海办事处', address: '上海市闵行区申长路988弄虹桥商务中心3号楼1206室' },
  { name: '深圳办事处', address: '广东省深圳市南山区科苑路15号科兴科学园B栋802室' },
  { name: '北京办事处', address: '北京市朝阳区望京东园四区浦项中心A座1510室' },
];

/** The branches of a company with customers everywhere: regions, and the cities in each. */
export const BRANCHES: Record<string, string> = {
  华东大区: '上海 南京 苏州 杭州 宁波 合肥 济南 青岛',
  华南大区: '广州 深圳 东莞 佛山 厦门 福州 南宁 海口',
  华北大区: '北京 天津 石家庄 太原 呼和浩特 唐山 保定 沧州',
  华中大区: '武汉 长沙 郑州 南昌 宜昌 洛阳 株洲 九江',
  西部大区: '成都 重庆 西安 昆明 贵阳 兰州 银川 乌鲁木齐',
};

export const BRANCH_UNITS = ['销售部', '服务部', '仓储部', '财务部', '人事部', '培训部'];

/** What some units and jobs were called before, and until when they were. */
export const FORMER_NAMES: Record<string, [name: string, changed: string]> = {
  平台开发部: ['软件开发部', '2021-04-01'],
  客户服务部: ['售后服务部', '2022-07-01'],
  部门经理: ['部门主管', '2020-01-01'],
};
