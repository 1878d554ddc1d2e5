import { expect, jest } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter } from 'react-native';
import { mobileOf, type Person } from '../practice/people';
import type { Phone } from './device';

export const { phone } = globalThis as never as { phone: Phone };

export const PATIENCE = { timeout: 10_000 };

type Role = 'button' | 'radio';
type Shown = ReturnType<typeof screen.getByRole>;

const takesPress = ({ props, parent }: Shown): boolean =>
  props.pointerEvents !== 'none' && (!parent || takesPress(parent));

/** Screens below stay drawn: the last is the one in sight. It may take no press until a change has been read. */
export async function press(name: string | RegExp, role: Role = 'button') {
  const found = await waitFor(() => {
    const last = screen.getAllByRole(role, { name }).at(-1) as Shown;
    expect(takesPress(last)).toBe(true);
    return last;
  }, PATIENCE);
  fireEvent.press(found);
}

export const sees = async (text: string | RegExp) => (await screen.findAllByText(text, {}, PATIENCE)).at(-1);

export async function type(label: string, text: string) {
  fireEvent.changeText((await screen.findAllByLabelText(label, {}, PATIENCE)).at(-1) as never, text);
}

/** Chooses what a question offers. */
export const answer = async (word: string) => fireEvent.press((await sees(word)) as never);

/** Closes a picker or a wheel with what it shows. */
export const confirm = () => answer('确定');

/** The key of the phone itself. */
export const back = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

/** Comes back to the client from another application. */
export const comeBack = () =>
  act(async () => {
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    for (const [place, [, tell]] of calls.entries()) {
      const { remove } = results[place].value as { remove: jest.Mock };
      if (remove.mock.calls.length === 0) tell('active');
    }
  });

export async function signIn(person: Person, company: string) {
  fireEvent.changeText(await screen.findByPlaceholderText('手机号', {}, PATIENCE), mobileOf(person, company));
  fireEvent.press(screen.getByText('获取'));
  await waitFor(() => expect(screen.getByText('登录')).toBeEnabled(), PATIENCE);
  fireEvent.press(screen.getByText('登录'));
  await sees('打卡');
}
