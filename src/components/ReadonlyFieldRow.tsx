import type { ComponentProps } from 'react';
import { FormFieldRow } from './FormFieldRow';

type Props = Pick<ComponentProps<typeof FormFieldRow>, 'icon' | 'title' | 'value' | 'onPress'>;

/** A title of any length and its value at the far end. */
export const ReadonlyFieldRow = (props: Props) => <FormFieldRow {...props} titleWidth="auto" align="right" />;
