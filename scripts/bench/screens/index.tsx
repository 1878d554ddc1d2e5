import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { installStorage } from '@vorund/korvo-util';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppText } from '../../../src/components/AppText';
import EmployeeSelectModal from '../../../src/containers/Common/pickers/EmployeeSelectModal';
import SelfExpReportDraftModify from '../../../src/containers/Expense/Draft/SelfExpReportDraftModify';
import Employee from '../../../src/containers/HrMgt/People/Employee';
import PaySheetPeriodDetail from '../../../src/containers/PayrollMgt/PaySheet/PaySheetPeriodDetail';
import Approve from '../../../src/containers/Works/Approvals/Approve';
import TimeAskPrivateLeaveApply from '../../../src/containers/Works/TimeRequests/TimeAskPrivateLeaveApply';
import { addModels, dispatch, startStore } from '../../../src/helpers/store';
import { navigation } from '../../../src/navigation/navigation';
import { storage } from '../../../src/platform/storage';
import { modelsOfScreens } from '../../../src/root/modelsOfScreens';
import { BareApprovals, BareDirectory, BareEmployees, BarePaySheet } from './bareLists';
import { nodes, paySheet, people, reportOf, requests } from './company';
import { BareInput, Form } from './forms';
import { typeLetters } from './typeLetters';

/** The service answers at once, so that only the client's own work is measured. */
const answers: Record<string, string> = {
  '/tree/primaryGet': JSON.stringify({ code: '2000', data: { nodes } }),
  '/employee/listGetWithUserId': JSON.stringify({ code: '2000', data: people }),
  '/employee/listGet': JSON.stringify({ code: '2000', data: people }),
  '/afRequest/mySuspendedList': JSON.stringify({ code: '2000', data: requests }),
  '/paySheetCache/open': JSON.stringify({ code: '2000', data: paySheet }),
};
window.fetch = async (path, init) =>
  new Response(
    String(path).endsWith('/myReportDraft/open')
      ? JSON.stringify({ code: '2000', data: reportOf(JSON.parse(String(init?.body)).reportId) })
      : (answers[String(path)] ?? JSON.stringify({ code: '2000', data: null })),
  );
addModels(modelsOfScreens);
installStorage(storage);
dispatch(basic.userUpdateState({ sessionId: 'bench' }));

/** What every screen is opened with: each takes what it knows. */
const PARAMS = {
  multiple: true,
  paySheetPeriod: paySheet.paySheetPeriod,
  selectedDate: { selectedYear: 2021, selectedMonth: 3, months: [] },
};

/** A draft with so many expenses. */
const reportWith = (reportId: number) => () => (
  <SelfExpReportDraftModify route={{ params: { reportId } } as never} navigation={navigation as never} />
);

/** Each screen stands beside its floor. */
const SCREENS: Record<string, ComponentType<never>> = {
  nothing: () => null,
  bareScreen: () => <AppText>请假类型</AppText>,
  leave: TimeAskPrivateLeaveApply,
  bareInput: BareInput,
  form: Form,
  bareApprovals: BareApprovals,
  approvals: Approve,
  bareDirectory: BareDirectory,
  directory: Employee,
  barePaySheet: BarePaySheet,
  paySheet: PaySheetPeriodDetail,
  shortReport: reportWith(1),
  longReport: reportWith(200),
  bareEmployees: BareEmployees,
  employees: EmployeeSelectModal,
};

const frame = () => new Promise(requestAnimationFrame);

/** Opens a screen, and gives the milliseconds until the text can be read on it. */
async function open(name: string, text: string) {
  navigation.reset({ index: 0, routes: [{ name: 'nothing' as never }] });
  await frame();
  await frame();
  const begun = performance.now();
  navigation.navigate(...([name, PARAMS] as never));
  while (!document.body.textContent?.includes(text)) await frame();
  return performance.now() - begun;
}

const Stack = createStackNavigator();

const Root = startStore(
  <SafeAreaProvider>
    <View style={{ width: 390, height: 844 }}>
      <NavigationContainer ref={navigation} onReady={() => Object.assign(window, { open, typeLetters })}>
        <Stack.Navigator screenOptions={{ animation: 'none', cardStyle: { flex: 1 } }}>
          {Object.entries(SCREENS).map(([name, screen]) => (
            <Stack.Screen key={name} name={name} component={screen as never} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  </SafeAreaProvider>,
);
registerRootComponent(Root);
