import { afterEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { ClearableInput } from '../src/components/form/ClearableInput';
import { idsAlone } from '../src/components/form/choices';
import type { FormTable } from '../src/components/form/formTable';
import { useRecordForm } from '../src/components/form/useRecordForm';
import * as toast from '../src/components/toast';
import { inCapitals } from '../src/shared/person/identityDocument';

afterEach(() => void jest.restoreAllMocks());

interface Contact {
  name?: string | null;
  genderId?: number | string | null;
  genderName?: string | null;
  friends?: { pid: number }[];
  age?: number;
}

const LI: Contact = { name: '李四', genderId: 1, genderName: '男', friends: [] };

const table = (): FormTable<Contact> => [
  { row: 'text', field: 'name', title: '姓名' },
  { row: 'named', field: 'gender', title: '性别', pick: async (value) => value },
  { row: 'people', field: 'friends', title: '朋友', required: '至少一个', pick: async (value) => value },
];

const open = (options?: Parameters<typeof useRecordForm<Contact>>[2]) =>
  renderHook(() => useRecordForm<Contact>({ ...LI, friends: [] }, table, options)).result;

test('what is wrong stays told until the value changes, in a toast where the form wants one', () => {
  const told = jest.spyOn(toast, 'handleFormError').mockReturnValue();
  const form = open({ isQuiet: true });
  act(() => void form.current.validate());
  expect(told).not.toHaveBeenCalled();
  act(() => form.current.change('name', '王五'));
  expect(form.current.errors).toEqual({ friends: ['至少一个'] });
  act(() => form.current.change('friends', [{ pid: 1 }]));
  expect(form.current.errors).toEqual({});

  const loud = open();
  act(() => void loud.current.validate());
  expect(told).toHaveBeenCalledWith({ friends: ['至少一个'] });
});

test('a form is edited when a person has really changed something, and hands each change on', () => {
  const onChange = jest.fn();
  const form = open({ onChange });
  act(() => form.current.set({ age: 30 }));
  expect(onChange).not.toHaveBeenCalled();
  act(() => form.current.change('gender', { id: '1', name: '男' }));
  expect(onChange).not.toHaveBeenCalled();
  expect(form.current.isEdited).toBe(false);
  act(() => form.current.change('gender', { id: '2', name: '女' }));
  expect(onChange).toHaveBeenCalledWith({ genderId: '2', genderName: '女' });
  expect(form.current.isEdited).toBe(true);
});

test('who slips in a choice has back what it emptied', () => {
  const rows: FormTable<Contact> = [
    {
      row: 'named',
      field: 'gender',
      title: '性别',
      pick: async (value) => value,
      changes: (chosen) => ({ genderId: chosen?.id, age: undefined }),
    },
  ];
  const form = renderHook(() => useRecordForm<Contact>({ ...LI, age: 30 }, () => rows)).result;
  act(() => form.current.change('gender', { id: 2, name: '女' }));
  expect(form.current.values.age).toBeUndefined();
  act(() => form.current.change('gender', { id: '1', name: '男' }));
  expect(form.current.values.age).toBe(30);
  expect(form.current.isEdited).toBe(false);
});

test('one table serves who keeps the names of choices and who sends the ids alone', () => {
  const form = open();
  act(() => form.current.change('friends', [{ pid: 1 }]));
  let values: Contact | undefined;
  act(() => {
    values = form.current.validate();
  });
  expect(values).toEqual({ ...LI, friends: [{ pid: 1 }] });
  expect(idsAlone(values as Contact)).toEqual({ name: '李四', genderId: 1, friends: [{ pid: 1 }] });
});

test('a date that came with the time of day is saved as it is shown', () => {
  const record: { born?: string | null; left?: string | null } = { born: '1990-05-04T08:00:00', left: '' };
  const form = renderHook(() =>
    useRecordForm(record, () => [
      { row: 'date', field: 'born', title: '出生日期' },
      { row: 'date', field: 'left', title: '离职日期' },
    ]),
  ).result;
  expect(form.current.validate()).toEqual({ born: '1990-05-04', left: '' });
});

const FROM_CONTACTS = '\u202d+86 138 0013\u00a08000\u202c';

test.each([
  { os: 'ios', keyboardType: 'number-pad', given: FROM_CONTACTS, meant: '+8613800138000' },
  { os: 'android', keyboardType: 'number-pad', given: FROM_CONTACTS, meant: '+8613800138000' },
  { os: 'android', keyboardType: 'decimal-pad', given: '￥1,234.50', meant: '1234.50' },
  // In many countries there is no other key.
  { os: 'ios', keyboardType: 'decimal-pad', given: '52,5', meant: '52.5' },
] as const)(
  'typed or pasted into a $keyboardType, $given is $meant: $os',
  ({ os, keyboardType, given, meant }) => {
    jest.replaceProperty(Platform, 'OS', os);
    const onChangeText = jest.fn();
    render(<ClearableInput accessibilityLabel="号码" {...{ keyboardType, onChangeText }} />);
    fireEvent.changeText(screen.getByLabelText('号码'), given);
    expect(onChangeText).toHaveBeenCalledWith(meant);
  },
);

let held: string | null;

interface InputProps {
  first: string;
  keyboardType?: 'decimal-pad';
  keep?(text: string | null): string | null;
}

function Input({ first, keep = (text) => text, ...props }: InputProps) {
  const [value, setValue] = useState<string | null>(first);
  held = value;
  return (
    <ClearableInput
      accessibilityLabel="内容"
      {...props}
      value={value}
      onChangeText={(text) => setValue(keep(text))}
    />
  );
}

test('who taps into "0.00" writes over it, and not behind it; blanks at the ends are not kept, and an x is an X', () => {
  const input = () => screen.getByLabelText('内容');
  render(<Input first="0.00" keyboardType="decimal-pad" />);
  fireEvent(input(), 'focus');
  expect(input().props).toMatchObject({ value: '', placeholder: '0.00' });
  // Some of Android's keyboards send this when they open.
  fireEvent(input(), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  fireEvent(input(), 'blur');
  expect([input().props.value, held]).toEqual(['0.00', '0.00']);
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), '6');
  // Who comes back to type on finds it there.
  fireEvent(input(), 'blur');
  fireEvent(input(), 'focus');
  expect(input().props.value).toBe('6');
  fireEvent.changeText(input(), '60');
  expect([input().props.value, held]).toEqual(['60', '60']);
  screen.unmount();

  render(<Input first="李" />);
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), '李安 ');
  expect([input().props.value, held]).toEqual(['李安 ', '李安']);
  screen.unmount();

  // A keyboard that writes Chinese would put an x behind the X.
  render(<Input first="" keep={(text) => inCapitals.changes(text).idno ?? null} />);
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), '002x');
  expect([input().props.value, held]).toEqual(['002x', '002X']);
  fireEvent(input(), 'blur');
  expect(input().props.value).toBe('002X');
});
