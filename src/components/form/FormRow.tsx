import type { ReactElement, ReactNode } from 'react';
import {
  type DimensionValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { AppText } from '../AppText';
import { letterScale } from '../letterScale';
import { color, rowHeight, space, type, titleWidth as usualWidth } from '../theme';

/** What a row says while it holds nothing. */
const PLACEHOLDERS = {
  show: { required: '务必输入', optional: undefined },
  type: { required: '务必录入', optional: '请录入' },
  choose: { required: '务必选择', optional: '请选择' },
};

export const placeholderFor = (kind: keyof typeof PLACEHOLDERS, required = false) =>
  PLACEHOLDERS[kind][required ? 'required' : 'optional'];

/** What the rows read of the form that they belong to. */
interface FieldErrors {
  errors: Partial<Record<string, string[]>>;
}

export interface FormRowProps {
  title?: string;
  /** Takes the place of the title and its box. */
  renderTitle?(): ReactElement;
  titleWidth?: DimensionValue;
  titleStyle?: StyleProp<TextStyle>;
  required?: boolean;
  /** "left" starts the values of all rows in one column; anything else pushes them to the far end. */
  align?: string;
  icon?: ReactElement;
  borderBottomEnable?: boolean;
  form?: FieldErrors;
  field?: string;
}

interface Props extends FormRowProps {
  /** The content stands under the title. */
  stacked?: boolean;
  onPress?(): void;
  /** For a row that is a box to tick. */
  checked?: boolean;
  children?: ReactNode;
}

const ICON_WIDTH = 24;
/** Taken off the title's width beside an icon, so that all values still start in one column. */
const ICON_PLACE = ICON_WIDTH + space(3);

const errorsOf = ({ form, field }: FormRowProps) => (field && form?.errors[field]) || [];

/** The frame of every row of a form: a title, a place for a value or its control, and what is wrong with it. */
export function FormRow(props: Props) {
  const { title, titleWidth = usualWidth, borderBottomEnable = true, stacked, onPress, checked } = props;
  const errors = errorsOf(props);
  const style = [styles.row, borderBottomEnable && styles.underlined];
  const content = (
    <>
      {stacked ? <Stacked {...props} /> : <SideBySide {...props} titleWidth={titleWidth} />}
      {errors.length > 0 && (
        <AppText role="alert" style={[styles.error, !stacked && { marginLeft: titleWidth }]}>
          {errors.join(',')}
        </AppText>
      )}
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable
      accessibilityRole={checked === undefined ? 'button' : 'checkbox'}
      accessibilityLabel={checked === undefined ? undefined : title}
      aria-checked={checked}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { backgroundColor: color.ground }]}
    >
      {content}
    </Pressable>
  );
}

const Stacked = ({ children, ...props }: Props) => (
  <View style={styles.stack}>
    {(props.title || props.renderTitle) && <Title {...props} titleWidth="auto" />}
    {children}
  </View>
);

const besideIcon = (titleWidth?: DimensionValue) =>
  typeof titleWidth === 'number' ? Math.max(0, titleWidth - ICON_PLACE) : titleWidth;

const SideBySide = ({ icon, align = 'left', titleWidth, children, ...props }: Props) => (
  <View style={styles.line}>
    {icon && <View style={styles.icon}>{icon}</View>}
    <Title {...props} titleWidth={icon ? besideIcon(titleWidth) : titleWidth} />
    <View style={[styles.content, align !== 'left' && { justifyContent: 'flex-end' }]}>{children}</View>
  </View>
);

function Title(props: Props) {
  const { title, renderTitle, titleWidth, titleStyle, required } = props;
  if (renderTitle) return renderTitle();
  return (
    <AppText
      style={[
        styles.title,
        { width: titleWidth, paddingRight: restOf(title, titleWidth) },
        titleStyle,
        required && { fontWeight: '600' },
        errorsOf(props).length > 0 && { color: color.red },
      ]}
    >
      {title}
    </AppText>
  );
}

/** The gap after a title. One that needs two lines breaks in its middle, so that no character stands alone. */
function restOf(title: string | null | undefined, width?: DimensionValue) {
  if (typeof width !== 'number') return space(3);
  const characters = [...(title ?? '')].reduce((sum, one) => sum + (one > LAST_LATIN ? 1 : LATIN_WIDTH), 0);
  const character = type.body * letterScale;
  if (characters * character <= Math.max(0, width - space(1))) return 0;
  return Math.max(space(1), width - space(1) - Math.ceil(characters / 2) * character);
}

const LAST_LATIN = '\u00FF';
/** As a part of a Chinese character's width. */
const LATIN_WIDTH = 0.6;

const styles = StyleSheet.create({
  row: {
    minHeight: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
  },
  underlined: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  line: { flexDirection: 'row', alignItems: 'center' },
  stack: { paddingTop: space(1), paddingBottom: space(3) },
  icon: { width: ICON_WIDTH, alignItems: 'center', marginRight: space(3) },
  title: { paddingVertical: space(2), color: color.label },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: 0, minHeight: rowHeight - 1 },
  error: { paddingBottom: space(2), fontSize: type.small, color: color.red },
});
