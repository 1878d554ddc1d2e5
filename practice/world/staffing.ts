/** The departments of a company and who works there: a job and how many people have it. The first one leads. */
interface Department {
  name: string;
  parent?: string;
  staff: Record<string, number>;
}

export const DEPARTMENTS: Department[] = [
  { name: '总经理办公室', staff: { 总经理: 1, 副总经理: 2, 行政专员: 3 } },
  { name: '人力资源部', staff: { 人力资源总监: 1, 薪酬专员: 3, 招聘专员: 4, 考勤专员: 2 } },
  { name: '财务部', staff: { 财务总监: 1, 会计: 5, 出纳: 2 } },
  { name: '研发中心', staff: { 研发总监: 1, 行政专员: 1 } },
  { name: '平台开发部', parent: '研发中心', staff: { 部门经理: 1, 软件工程师: 22, 测试工程师: 6 } },
  { name: '移动开发部', parent: '研发中心', staff: { 部门经理: 1, 软件工程师: 14, 设计师: 4 } },
  { name: '硬件开发部', parent: '研发中心', staff: { 部门经理: 1, 硬件工程师: 12, 测试工程师: 4 } },
  { name: '制造中心', staff: { 制造总监: 1, 计划员: 4 } },
  { name: '装配一车间', parent: '制造中心', staff: { 车间主任: 1, 班组长: 4, 装配工: 48 } },
  { name: '装配二车间', parent: '制造中心', staff: { 车间主任: 1, 班组长: 3, 装配工: 40 } },
  { name: '质量部', parent: '制造中心', staff: { 部门经理: 1, 质检员: 14 } },
  { name: '仓储物流部', parent: '制造中心', staff: { 部门经理: 1, 仓库管理员: 8, 司机: 6 } },
  { name: '营销中心', staff: { 营销总监: 1, 市场专员: 6 } },
  { name: '华东销售部', parent: '营销中心', staff: { 部门经理: 1, 销售代表: 16 } },
  { name: '华南销售部', parent: '营销中心', staff: { 部门经理: 1, 销售代表: 12 } },
  { name: '华北销售部', parent: '营销中心', staff: { 部门经理: 1, 销售代表: 10 } },
  { name: '客户服务部', parent: '营销中心', staff: { 部门经理: 1, 客服专员: 14, 维修工程师: 9 } },
];
