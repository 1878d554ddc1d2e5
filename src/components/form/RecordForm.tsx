import {
  Children,
  createContext,
  isValidElement,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useRef,
} from 'react';
import { Platform, ScrollView, View, type ViewStyle } from 'react-native';
import { besideKeyboard } from '../besideKeyboard';
import { KeyboardAwareContainer } from '../KeyboardAwareContainer';
import { LoadingView } from '../LoadingView';
import { Divider, ListFooter } from '../Spacers';
import { TapCover } from '../TapCover';
import { BoundRow } from './BoundRow';
import type { RecordFormState } from './useRecordForm';

interface Props<V extends object> {
  form: RecordFormState<V>;
  /** What stands below the rows. */
  children?: ReactNode;
  /** Stays in sight under them. */
  footer?: ReactNode;
}

// biome-ignore lint/suspicious/noExplicitAny: forms of all kinds of values
const Shown = createContext<Props<any>>({} as never);

/** Draws a form from its table, and brings the first row that is wrong into sight. */
export const RecordForm = <V extends object>(props: Props<V>) => (
  <Shown value={props}>
    <LoadingView loading={!props.form.isReady}>{PAGE}</LoadingView>
  </Shown>
);

/** In a flexible box a browser lays out all rows at every keystroke. */
const asBlock = Platform.OS === 'web' && ({ display: 'block' } as unknown as ViewStyle);

function Page() {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  return (
    <KeyboardAwareContainer>
      <ScrollView ref={page} {...besideKeyboard} style={asBlock}>
        <View ref={content}>
          <Divider />
          <Rows page={page} content={content} />
        </View>
        <Part name="children" />
        <ListFooter />
      </ScrollView>
      <Part name="footer" />
      <MoveCover />
    </KeyboardAwareContainer>
  );
}

/** Always the same element, so that a keystroke renders only what reads the form, and not the page around it. */
const PAGE = <Page />;

const Part = ({ name }: { name: 'children' | 'footer' }) => use(Shown)[name];

/**
 * Rows move when a check says something under them, and when others come or go: the second of two taps on "保存" or "删除"
 * would open the one that has come there.
 */
function MoveCover() {
  const { refused, entries } = use(Shown).form;
  return (
    <>
      <TapCover top={refused} />
      <TapCover top={entries.filter(Boolean).length} />
    </>
  );
}

interface Scrolled {
  page: RefObject<ScrollView | null>;
  content: RefObject<View | null>;
}

function Rows({ page, content }: Scrolled) {
  const { form } = use(Shown);
  const firstWrong = useRef<View>(null);
  const [wrongName] = Object.keys(form.errors);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves after a check, not when a row is put right
  useEffect(() => {
    if (!content.current) return;
    firstWrong.current?.measureLayout(content.current, (_x, y) => page.current?.scrollTo({ y }));
  }, [form.refused]);

  const rows = form.entries.map((entry) => {
    if (!entry || isValidElement(entry)) return entry;
    const { name } = entry;
    return (
      <BoundRow
        key={`row:${name}`}
        row={entry}
        errors={form.errors[name]}
        actions={form.actions}
        place={name === wrongName ? firstWrong : undefined}
      />
    );
  });
  return Children.toArray(rows);
}
