import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { hrApi } from '@vorund/korvo-ws-api';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PortraitRow } from '../../../src/containers/Common/pickers/EmployeeRow';
import EmployeeSelectModal from '../../../src/containers/Common/pickers/EmployeeSelectModal';
import { readingMatch } from '../../../src/helpers/readingMatch';
import { storeApp } from '../../../src/helpers/store';
import { nodes, people } from './company';

/** The service answers at once, so that only the client's own work is measured. */
const answers: Record<string, string> = {
  '/tree/primaryGet': JSON.stringify({ code: '2000', data: { nodes } }),
  '/employee/listGetWithUserId': JSON.stringify({ code: '2000', data: people }),
};
window.fetch = async (path) => new Response(answers[String(path)]);

/** The floor: the same people in the same rows, and nothing else. */
function BareList() {
  const [rows, setRows] = useState<Employee[]>();
  useEffect(() => {
    void hrApi.employeeListGetWithUserId({}).then(({ data }) => setRows(data));
  }, []);
  return (
    <FlatList
      data={rows}
      renderItem={({ item }) => <PortraitRow employee={item} isChosen={false} multiple onPress={() => {}} />}
    />
  );
}

const SIDES = {
  bare: <BareList />,
  picker: EmployeeSelectModal({
    route: { params: { multiple: true } },
    navigation: { goBack() {} },
  } as never),
  nothing: null,
};

const frame = () => new Promise(requestAnimationFrame);

function Stage() {
  const [side, show] = useState<keyof typeof SIDES>('nothing');

  /** Gives the milliseconds until the first names can be read. */
  async function openSide(next: keyof typeof SIDES) {
    show('nothing');
    await frame();
    await frame();
    const begun = performance.now();
    show(next);
    while (!document.body.textContent?.includes('明')) await frame();
    return performance.now() - begun;
  }

  Object.assign(window, { openSide });
  return <View style={{ height: 844 }}>{SIDES[side]}</View>;
}

const TYPED = ['z', 'zh', 'zha', 'zhang', 'zhangx', 'x', 'xm', '张', '明'];
const ROUNDS = 50;

/** Gives the microseconds that a letter typed into the search costs, and those of a plain filter by the same texts. */
function typeLetters() {
  const time = (find: (text: string) => unknown) => {
    const begun = performance.now();
    for (let i = 0; i < ROUNDS; i++) for (const text of TYPED) find(text);
    return ((performance.now() - begun) * 1000) / ROUNDS / TYPED.length;
  };
  const find = readingMatch(people, ({ fullname }) => fullname);
  const filter = (text: string) => people.filter(({ fullname }) => fullname.includes(text));
  time(filter);
  time(find);
  return { is: time(find), floor: time(filter) };
}
Object.assign(window, { typeLetters });

const Root = storeApp.start(
  <SafeAreaProvider>
    <Stage />
  </SafeAreaProvider>,
);
registerRootComponent(Root);
