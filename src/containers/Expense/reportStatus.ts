import { color } from '../../components/theme';

interface Status {
  title: string;
  ink: string;
  /** What an employee looks for last stands first. */
  rank: number;
}

const APPROVED: Status = { title: '审批通过', ink: color.green, rank: 0 };

/** Reports count differently from other applications. */
const STATUSES: Record<string, Status> = {
  1: { title: '待审', ink: color.label, rank: 2 },
  2: { title: '审批中', ink: color.orange, rank: 2 },
  3: APPROVED,
  4: { title: '审批未通过', ink: color.red, rank: 1 },
  6: APPROVED,
  8: APPROVED,
  9: { title: '已报销', ink: color.label, rank: 0 },
};

export const IN_APPROVAL = '2';
export const DENIED = '4';

export const reportStatus = (statusId?: string): Status | undefined => STATUSES[statusId ?? ''];

/** Whether it is settled how much of the expenses is granted. */
export const isApproved = (statusId = '') => ['3', '6', '8', '9'].includes(statusId);
