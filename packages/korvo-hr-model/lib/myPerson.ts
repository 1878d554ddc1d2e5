import { act, defineModel, load, own, succeeded, takeTurnsInSession } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';
import type { LaborContract, LaborContractDetail } from './records/laborContract';

/** Of two portraits the later one stays. */
const inTurn = takeTurnsInSession();

export const myPerson = defineModel('myPerson', '我个人信息', {
  state: {
    myPersonUser: null as { avatarFilePath?: string } | null,
    myPersonLaborContractDetail: null as LaborContractDetail | null,
    myPersonLaborContractList: [] as LaborContract[],
    smtpConfig: null as { smtpAddress?: string; smtpPort?: string | number; smtpPassword?: string } | null,
  },
  effects: {
    userGet: load(hrApi.myPersonUserGet, 'myPersonUser'),
    avatarUpdate: own('sessionId avatarFileId avatarFilePath', async (tools) => {
      const { sessionId, avatarFilePath } = tools.payload;
      const answer = await inTurn(sessionId, () => tools.call(basicApi.userAvatarUpdate));
      if (succeeded(answer)) {
        const user = tools.select(({ myPerson }) => myPerson.myPersonUser);
        tools.put({ type: 'updateState', payload: { myPersonUser: { ...user, avatarFilePath } } });
      }
      tools.settle(answer);
    }),
    laborContractListGet: load(hrApi.myPersonLaborContractListGet, 'myPersonLaborContractList', {
      flag: 'lodaingMyPersonLaborContractList',
    }),
    laborContractDetailGet: load(hrApi.myPersonLaborContractDetailGet, 'myPersonLaborContractDetail', {
      flag: 'lodaingMyPersonLaborContractDetail',
    }),
    smtpConfigGet: load(hrApi.myPersonSmtpConfigGet, 'smtpConfig'),
    smtpConfigUpdate: act(hrApi.myPersonSmtpConfigUpdate),
  },
});
