import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';

/** By the first two digits of the province's code. */
const SCHOOLS: Record<string, string> = {
  11: '北京大学 清华大学 中国人民大学 北京航空航天大学 北京理工大学 北京师范大学 北京交通大学 北京邮电大学 中国农业大学',
  12: '南开大学 天津大学 天津师范大学 河北工业大学',
  13: '燕山大学 河北大学 石家庄铁道大学',
  14: '山西大学 太原理工大学',
  15: '内蒙古大学 内蒙古工业大学',
  21: '大连理工大学 东北大学 大连海事大学 辽宁大学',
  22: '吉林大学 东北师范大学 长春理工大学',
  23: '哈尔滨工业大学 哈尔滨工程大学 东北林业大学',
  31: '复旦大学 上海交通大学 同济大学 华东师范大学 华东理工大学 东华大学 上海大学 上海财经大学',
  32: '南京大学 东南大学 苏州大学 南京航空航天大学 南京理工大学 河海大学 江南大学 中国矿业大学 江苏大学 扬州大学 苏州科技大学',
  33: '浙江大学 浙江工业大学 宁波大学 杭州电子科技大学 浙江理工大学',
  34: '中国科学技术大学 合肥工业大学 安徽大学',
  35: '厦门大学 福州大学 华侨大学',
  36: '南昌大学 江西财经大学 华东交通大学',
  37: '山东大学 中国海洋大学 中国石油大学（华东） 青岛大学',
  41: '郑州大学 河南大学 河南科技大学',
  42: '武汉大学 华中科技大学 武汉理工大学 中国地质大学（武汉） 华中农业大学',
  43: '中南大学 湖南大学 湘潭大学 国防科技大学',
  44: '中山大学 华南理工大学 暨南大学 深圳大学 华南农业大学',
  45: '广西大学 桂林电子科技大学',
  46: '海南大学 海南师范大学',
  50: '重庆大学 西南大学 重庆邮电大学',
  51: '四川大学 电子科技大学 西南交通大学 西南财经大学',
  52: '贵州大学 贵州师范大学',
  53: '云南大学 昆明理工大学',
  54: '西藏大学',
  61: '西安交通大学 西北工业大学 西安电子科技大学 长安大学 西北大学',
  62: '兰州大学 兰州理工大学',
  63: '青海大学',
  64: '宁夏大学',
  65: '新疆大学 石河子大学',
};

export const schoolsIn = (province: string): DicRow[] =>
  (SCHOOLS[province]?.split(' ') ?? []).map((name, place) => ({ id: `${province}${101 + place}`, name }));

export const allSchools = Object.keys(SCHOOLS).flatMap(schoolsIn);

/** Class, first directory, majors. */
const MAJORS: Record<string, Record<string, string>> = {
  经济学: {
    经济学类: '经济学 经济统计学',
    金融学类: '金融学 保险学 金融工程',
    经济与贸易类: '国际经济与贸易',
  },
  法学: { 法学类: '法学 知识产权', 社会学类: '社会学 社会工作' },
  文学: {
    中国语言文学类: '汉语言文学 秘书学',
    外国语言文学类: '英语 日语 德语 商务英语',
    新闻传播学类: '新闻学 广告学',
  },
  理学: {
    数学类: '数学与应用数学 信息与计算科学',
    物理学类: '物理学 应用物理学',
    化学类: '化学 应用化学',
    统计学类: '统计学 应用统计学',
  },
  工学: {
    机械类: '机械工程 机械设计制造及其自动化 材料成型及控制工程 工业设计 车辆工程',
    电气类: '电气工程及其自动化 智能电网信息工程',
    电子信息类: '电子信息工程 电子科学与技术 通信工程 微电子科学与工程',
    自动化类: '自动化 机器人工程',
    计算机类: '计算机科学与技术 软件工程 网络工程 信息安全 物联网工程 数据科学与大数据技术',
    土木类: '土木工程 给排水科学与工程',
  },
  管理学: {
    管理科学与工程类: '信息管理与信息系统 工程管理',
    工商管理类: '工商管理 市场营销 会计学 财务管理 人力资源管理 审计学',
    物流管理与工程类: '物流管理 采购管理',
    工业工程类: '工业工程 质量管理工程',
  },
  艺术学: { 设计学类: '视觉传达设计 环境设计 产品设计 数字媒体艺术' },
};

const twoDigits = (place: number) => String(place + 1).padStart(2, '0');

/** All three levels. An id begins with the one above it: "05", "0505", "050502". */
export const majors: DicRow[] = Object.entries(MAJORS).flatMap(([className, directories], classPlace) => {
  const classId = twoDigits(classPlace);
  const below = Object.entries(directories).flatMap(([directoryName, names], directoryPlace) => {
    const directoryId = classId + twoDigits(directoryPlace);
    const last = names.split(' ').map((name, place) => ({
      id: directoryId + twoDigits(place),
      parentId: directoryId,
      name,
    }));
    return [{ id: directoryId, parentId: classId, name: directoryName }, ...last];
  });
  return [{ id: classId, name: className }, ...below];
});

export const isMajor = ({ id }: DicRow) => String(id).length === 6;
