import { createActions, defineModel, load, type Operation } from '../lib';

declare const list: Operation<'sessionId' | 'orgId'>;

const job = defineModel('job', '职位', {
  state: { jobList: ['a job'] },
  effects: { list: load(list, 'jobList') },
});
const { jobList, jobUpdateState } = createActions({ job });

/** Never run: each marked line must stay an error of the type check. */
export function mistakes() {
  // @ts-expect-error no such field
  jobList({ sesionId: 's1' });
  // @ts-expect-error a job is a text
  jobList({ onSuccess: ({ data }) => data[0].name });
  // @ts-expect-error no such key
  jobUpdateState({ jobLits: [] });
  // @ts-expect-error no such flag
  jobUpdateState({ loadingJobLits: false });
  // @ts-expect-error the state lacks the key
  defineModel('job', '职位', { state: { jobList: [] }, effects: { list: load(list, 'jobLits') } });
}
