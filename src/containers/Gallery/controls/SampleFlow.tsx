import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { ApprovalFlowView } from '../../../shared/approval/ApprovalFlowView';

const REQUEST: AfRequest = {
  transId: 'CASH_ADVANCE',
  transKeys: [{ colName: 'id', value: '43' }],
  statusId: '0',
  statusName: '挂起',
  subject: '测试001的预支申请',
  abstractDatabase: '￥100.00  Chi fan',
  timeInsert: '2019-04-19 11:35:55',
  approverList: [
    { approverPersonName: '测试002', stepName: '预支借款业务审批', statusId: -1, statusName: '未进入' },
    {
      approverPersonName: '测试003',
      stepName: '预支借款财务审批',
      statusId: 2,
      statusName: '批准',
      processTime: '2019-04-19 16:35:55',
    },
    {
      approverPersonName: '测试004',
      stepName: '预支借款财务审批',
      statusId: 3,
      statusName: '拒绝',
      processTime: '2019-04-19 11:35:55',
    },
  ],
};

export const SampleFlow = () => <ApprovalFlowView afRequest={REQUEST} />;
