import { Children, isValidElement, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BoundRow } from './BoundRow';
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
    return <BoundRow key={row.field as string} row={row} form={form} />;
  });
  return (
    <LoadingView loading={!form.isReady}>
      <KeyboardAwareContainer>
        <ScrollView keyboardShouldPersistTaps="handled">
          <Divider />
          {Children.toArray(rows)}
          {children}
          <ListFooter />
        </ScrollView>
      </KeyboardAwareContainer>
    </LoadingView>
  );
}
