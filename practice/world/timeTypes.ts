import type { TimeAskReason } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { TimeType } from '@vorund/korvo-time-model/lib/records/timeType';

export const PRIVATE_LEAVE = 4;
export const DUTY_LEAVE = 5;
const WORKING_DAYS = 4;
const NATURAL_DAYS = 5;

const leave = (id: number, name: string, unit_id = WORKING_DAYS, eventBased = 0): TimeType => ({
  id,
  name,
  categoryId: PRIVATE_LEAVE,
  nonRef: 0,
  unit_id,
  eventBased,
});
const duty = (id: number, name: string): TimeType => ({ ...leave(id, name), categoryId: DUTY_LEAVE });

/** Clients know most of these ids: what a record counts as, and which leaves ask for a reason or for an event's day. */
export const TIME_TYPES: TimeType[] = [
  { id: 100, name: '上班', categoryId: 1, nonRef: 0 },
  { id: 110, name: '正常出勤', categoryId: 1, nonRef: 0 },
  { id: 140, name: '调休', categoryId: 1, nonRef: 0 },
  { id: 150, name: '调班', categoryId: 1, nonRef: 0 },
  { id: 200, name: '异常', categoryId: 2, nonRef: 1 },
  { id: 210, name: '迟到', categoryId: 2, nonRef: 0 },
  { id: 220, name: '早退', categoryId: 2, nonRef: 0 },
  { id: 230, name: '缺卡', categoryId: 2, nonRef: 0 },
  { id: 300, name: '加班', categoryId: 3, nonRef: 0 },
  { id: 310, name: '工作日加班', categoryId: 3, nonRef: 0 },
  { id: 320, name: '休息日加班', categoryId: 3, nonRef: 0 },
  { id: 330, name: '节假日加班', categoryId: 3, nonRef: 0 },
  { id: 400, name: '请假', categoryId: PRIVATE_LEAVE, nonRef: 1 },
  leave(410, '病假'),
  leave(411, '事假'),
  leave(420, '年休假'),
  leave(430, '婚假', NATURAL_DAYS, 1),
  leave(440, '产假', NATURAL_DAYS, 1),
  leave(441, '陪产假', NATURAL_DAYS, 1),
  leave(442, '哺乳假', NATURAL_DAYS, 1),
  leave(450, '丧假', WORKING_DAYS, 1),
  leave(451, '探亲假', NATURAL_DAYS, 1),
  { id: 500, name: '公出', categoryId: DUTY_LEAVE, nonRef: 1 },
  duty(521, '出差'),
  duty(522, '外出办事'),
  duty(523, '外出培训'),
];

const REASONS = {
  PRIVATE_LEAVE: '家中有事 身体不适 看护家人 办理证件',
  DUTY_LEAVE: '拜访客户 参加会议 现场支持 参加培训',
  OVERTIME: '项目赶工 设备检修 订单加急 节假日值班',
  REPORT_MEND: '忘记打卡 手机没电 打卡设备故障 外出办事',
  SHIFT_EX: '家中有事 与同事换班 身体不适',
  OFF_EX: '节假日加班调休 家中有事',
};

export const TIME_ASK_REASONS: TimeAskReason[] = Object.entries(REASONS).flatMap(([askTypeId, names], kind) =>
  names.split(' ').map((name, place) => ({ id: String((kind + 1) * 10 + place), name, askTypeId })),
);
