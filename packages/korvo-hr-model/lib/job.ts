import { act, defineModel, type Json, load, own, succeeded } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { Job } from './records/job';

const state = {
  jobList: [] as Job[],
  loadingJobList: false,
  jobDetail: null as Job | null,
  loadingJobDetail: false,
  jobHistory: [] as Job[],
  loadingJobHistory: false,
  jobHistoryRec: null as Job | null,
  loadingjobHistoryRec: false,
  jobTaskList: [] as Json[],
  loadingJobTaskList: false,
  jobTaskRec: null as Json,
  loadingJobTaskRec: false,
  jobCriteria: null as Json,
  loadingJobCriteria: false,
  jobCriteriaRec: null as Json,
  loadingJobCriteriaRec: false,
  jobCriteriaHistory: [] as Json[],
  loadingJobCriteriaHistory: false,
  jobSupervisorHistory: [] as Json[],
  loadingJobSupervisorHistory: false,
};

export const job = defineModel('job', '职位', {
  state,
  effects: {
    list: load(hrApi.jobListGet, 'jobList', 'loadingJobList'),
    detail: load(hrApi.jobBasicGet, 'jobDetail', 'loadingJobDetail'),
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
    history: load(hrApi.jobBasicHistoryGet, 'jobHistory', 'loadingJobHistory'),
    historyRec: load(hrApi.jobBasicRecGet, 'jobHistoryRec', 'loadingjobHistoryRec'),
    import: act(hrApi.jobImport),
    taskListGet: load(hrApi.jobTaskListGet, 'jobTaskList', 'loadingJobTaskList'),
    taskRecGet: load(hrApi.jobTaskRecGet, 'jobTaskRec', 'loadingJobTaskRec'),
    taskAdd: act(hrApi.jobTaskAdd),
    taskDelete: act(hrApi.jobTaskDelete),
    taskUpdate: act(hrApi.jobTaskUpdate),
    taskEnable: act(hrApi.jobTaskEnable),
    taskDisable: act(hrApi.jobTaskDisable),
    criteriaGet: load(hrApi.jobCriteriaGet, 'jobCriteria', 'loadingJobCriteria'),
    criteriaRecGet: load(hrApi.jobCriteriaRecGet, 'jobCriteriaRec', 'loadingJobCriteriaRec'),
    criteriaHistoryGet: load(hrApi.jobCriteriaHistoryGet, 'jobCriteriaHistory', 'loadingJobCriteriaHistory'),
    criteriaUpdate: act(hrApi.jobCriteriaUpdate),
    criteriaChange: act(hrApi.jobCriteriaChange),
    criteriaChangeBack: act(hrApi.jobCriteriaChangeBack),
    supervisorHistoryGet: load(
      hrApi.jobSupervisorHistoryGet,
      'jobSupervisorHistory',
      'loadingJobSupervisorHistory',
    ),
    supervisorUpdate: act(hrApi.jobSupervisorUpdate),
    supervisorChange: act(hrApi.jobSupervisorChange),
    supervisorChangeBack: act(hrApi.jobSupervisorChangeBack),
  },
});
