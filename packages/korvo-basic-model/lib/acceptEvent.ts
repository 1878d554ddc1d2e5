import { type Operation, own } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';

/** Each kind of event is accepted by the service that owns its data. */
const ACCEPT = new Map<unknown, Operation>([
  ['JOIN', basicApi.sysCompanyUserApplicationAccept],
  ['PERSON', hrApi.personSelfEntryAccept],
  ['ZXFJKC', basicApi.taxZxfjkcSelfEntryAccept],
]);

export const acceptEvent = own('sessionId eventType eventId', async ({ payload, call, settle }) => {
  const operation = ACCEPT.get(payload.eventType);
  if (operation) settle(await call(operation));
});
