import { screen } from '../../navigation/screen';

export const channelsRoutes = {
  Chat: screen(() => require('./Chat')),
  AfNotify: screen(() => require('./AfNotify'), '审批通知'),
  Notify: screen(() => require('./Notify'), '通知'),
  PayAdvice: screen(() => require('./PayAdvice'), '薪酬通知'),
  PayAdviceReview: screen(() => require('./PayAdviceReview'), '查看薪酬'),
  ImailNotify: screen(() => require('./ImailNotify'), '公告'),
  ImailDetail: screen(() => require('./ImailDetail'), '公告'),
  ImailSend: screen(() => require('./ImailSend'), '发公告'),
};
