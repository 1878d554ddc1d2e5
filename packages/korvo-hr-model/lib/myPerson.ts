import { act, defineModel, load, own, succeeded } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';
import type { LaborContract } from './records/laborContract';

const state = {
  myPersonUser: null as { avatarFilePath?: string } | null,
  loadingMyPersonUser: false,
  myPersonLaborContractDetail: null as LaborContract | null,
  lodaingMyPersonLaborContractDetail: false,
  myPersonLaborContractList: [] as LaborContract[],
  lodaingMyPersonLaborContractList: false,
  smtpConfig: null as { smtpAddress?: string; smtpPort?: string | number; smtpPassword?: string } | null,
  loadingSmtpConfig: false,
};

export const myPerson = defineModel('myPerson', '我个人信息', {
  state,
  effects: {
    userGet: load(hrApi.myPersonUserGet, 'myPersonUser', 'loadingMyPersonUser'),
    avatarUpdate: own('sessionId avatarFileId avatarFilePath', async (tools) => {
      const { avatarFilePath } = tools.payload;
      const answer = await tools.call(basicApi.userAvatarUpdate);
      if (succeeded(answer)) {
        const user = tools.select(({ myPerson }) => myPerson.myPersonUser);
        tools.put({ type: 'updateState', payload: { myPersonUser: { ...user, avatarFilePath } } });
      }
      tools.settle(answer);
    }),
    laborContractListGet: load(
      hrApi.myPersonLaborContractListGet,
      'myPersonLaborContractList',
      'lodaingMyPersonLaborContractList',
    ),
    laborContractDetailGet: load(
      hrApi.myPersonLaborContractDetailGet,
      'myPersonLaborContractDetail',
      'lodaingMyPersonLaborContractDetail',
    ),
    smtpConfigGet: load(hrApi.myPersonSmtpConfigGet, 'smtpConfig', 'loadingSmtpConfig'),
    smtpConfigUpdate: act(hrApi.myPersonSmtpConfigUpdate),
  },
});
