import { act, defineModel, type Operation } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

const LOG_FIELDS = ['uiId', 'uiOperationId', 'scId', 'methodName', 'content'] as const;

type Field = 'sessionId' | (typeof LOG_FIELDS)[number];

/** The service takes the five fields as one record. */
const saveLog: Operation<Field> = Object.assign(
  ({ sessionId, ...fields }: Partial<Record<Field, unknown>> = {}) =>
    basicApi.auditLogSaveLog({
      sessionId,
      log: Object.fromEntries(
        LOG_FIELDS.filter((name) => name in fields).map((name) => [name, fields[name]]),
      ),
    }),
  { operation: basicApi.auditLogSaveLog.operation, fields: ['sessionId', ...LOG_FIELDS] as Field[] },
);

export const auditLog = defineModel('auditLog', '审计日志', {
  state: {},
  effects: { saveLog: act(saveLog) },
});
