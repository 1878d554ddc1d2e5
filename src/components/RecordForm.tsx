import Form from '@ant-design/react-native/es/form';
import { Children, isValidElement, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BoundRow } from './BoundRow';
import { placeholderFor } from './FormRow';
import type { FieldRow } from './formTable';
import { KeyboardAwareContainer } from './KeyboardAwareContainer';
import { LoadingView } from './LoadingView';
import { Divider, ListFooter } from './Spacers';
import type { RecordFormState } from './useRecordForm';

interface Props<V extends object> {
  form: RecordFormState<V>;
  /** What stands below the rows. */
  children?: ReactNode;
}

/** Draws a form from its table. */
export function RecordForm<V extends object>({ form, children }: Props<V>) {
  const rows = form.entries.map((entry) => {
    if (!entry || isValidElement(entry)) return entry;
    const row = entry as FieldRow<V>;
    const name = row.field as string;
    return (
      <Form.Item key={name} name={name} noStyle rules={rulesOf(row)}>
        <BoundRow row={row} form={form} />
      </Form.Item>
    );
  });
  return (
    <LoadingView loading={!form.initial}>
      <KeyboardAwareContainer>
        <ScrollView keyboardShouldPersistTaps="handled">
          <Divider />
          <Form form={form.binder} component={false} initialValues={form.initial}>
            {Children.toArray(rows)}
          </Form>
          {children}
          <ListFooter />
        </ScrollView>
      </KeyboardAwareContainer>
    </LoadingView>
  );
}

const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && !value.length);

/** Both are asked, so a field may be told two things at once. */
function rulesOf<V>({ row, required, check }: FieldRow<V>) {
  const isTyped = row === 'text' || row === 'longText';
  const missing = required === true ? placeholderFor(isTyped ? 'type' : 'choose', true) : required;
  const faults = [(value: unknown) => (isEmpty(value) ? missing : undefined), check];
  return faults.map((faultOf) => ({
    async validator(_rule: unknown, value: unknown) {
      const fault = faultOf?.(value as never);
      if (fault) throw fault;
    },
  }));
}
