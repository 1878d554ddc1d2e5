import { act, defineModel, type Json, load, own, succeeded } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { Job } from './records/job';

export const job = defineModel('job', '职位', {
  state: {
    jobList: [] as Job[],
    jobDetail: null as Job | null,
    jobHistory: [] as Job[],
    jobHistoryRec: null as Job | null,
    jobTaskList: [] as Json[],
    jobTaskRec: null as Json,
    jobCriteria: null as Json,
    jobCriteriaRec: null as Json,
    jobCriteriaHistory: [] as Json[],
    jobSupervisorHistory: [] as Json[],
  },
  effects: {
    list: load(hrApi.jobListGet, 'jobList'),
    detail: load(hrApi.jobBasicGet, 'jobDetail'),
    add: act(hrApi.jobAdd),
    delete: own('sessionId jobId', async ({ payload, select, put, call, settle }) => {
      const answer = await call(hrApi.jobDelete);
      if (succeeded(answer)) {
        const jobs: Job[] = select(({ job }) => job.jobList) ?? [];
        put({
          type: 'updateState',
          payload: { jobList: jobs.filter(({ jobId }) => jobId !== payload.jobId) },
        });
      }
      settle(answer);
    }),
    update: act(hrApi.jobBasicUpdate),
    change: act(hrApi.jobBasicChange),
    changeBack: act(hrApi.jobBasicChangeBack),
    history: load(hrApi.jobBasicHistoryGet, 'jobHistory'),
    historyRec: load(hrApi.jobBasicRecGet, 'jobHistoryRec', { flag: 'loadingjobHistoryRec' }),
    import: act(hrApi.jobImport),
    taskListGet: load(hrApi.jobTaskListGet, 'jobTaskList'),
    taskRecGet: load(hrApi.jobTaskRecGet, 'jobTaskRec'),
    taskAdd: act(hrApi.jobTaskAdd),
    taskDelete: act(hrApi.jobTaskDelete),
    taskUpdate: act(hrApi.jobTaskUpdate),
    taskEnable: act(hrApi.jobTaskEnable),
    taskDisable: act(hrApi.jobTaskDisable),
    criteriaGet: load(hrApi.jobCriteriaGet, 'jobCriteria'),
    criteriaRecGet: load(hrApi.jobCriteriaRecGet, 'jobCriteriaRec'),
    criteriaHistoryGet: load(hrApi.jobCriteriaHistoryGet, 'jobCriteriaHistory'),
    criteriaUpdate: act(hrApi.jobCriteriaUpdate),
    criteriaChange: act(hrApi.jobCriteriaChange),
    criteriaChangeBack: act(hrApi.jobCriteriaChangeBack),
    supervisorHistoryGet: load(hrApi.jobSupervisorHistoryGet, 'jobSupervisorHistory'),
    supervisorUpdate: act(hrApi.jobSupervisorUpdate),
    supervisorChange: act(hrApi.jobSupervisorChange),
    supervisorChangeBack: act(hrApi.jobSupervisorChangeBack),
  },
});
