import { Children, isValidElement, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { KeyboardAwareContainer } from '../KeyboardAwareContainer';
import { LoadingView } from '../LoadingView';
import { Divider, ListFooter } from '../Spacers';
import { BoundRow } from './BoundRow';
import type { FieldRow } from './formTable';
import type { RecordFormState } from './useRecordForm';

interface Props<V extends object> {
  form: RecordFormState<V>;
  /** What stands below the rows. */
  children?: ReactNode;
  /** Stays in sight under them. */
  footer?: ReactNode;
}

/** Draws a form from its table, and brings the first row that is wrong into sight. */
export function RecordForm<V extends object>({ form, children, footer }: Props<V>) {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const firstWrong = useRef<View>(null);
  const [wrongField] = Object.keys(form.errors);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves after a check, not when a row is put right
  useEffect(() => {
    if (!content.current) return;
    firstWrong.current?.measureLayout(content.current, (_x, y) => page.current?.scrollTo({ y }));
  }, [form.refused]);

  const rows = form.entries.map((entry) => {
    if (!entry || isValidElement(entry)) return entry;
    const row = entry as FieldRow<V>;
    return (
      <View key={`field:${row.field as string}`} ref={row.field === wrongField ? firstWrong : undefined}>
        <BoundRow row={row} form={form} />
      </View>
    );
  });
  return (
    <LoadingView loading={!form.isReady}>
      <KeyboardAwareContainer>
        <ScrollView ref={page} keyboardShouldPersistTaps="handled">
          <View ref={content}>
            <Divider />
            {Children.toArray(rows)}
          </View>
          {children}
          <ListFooter />
        </ScrollView>
        {footer}
      </KeyboardAwareContainer>
    </LoadingView>
  );
}
