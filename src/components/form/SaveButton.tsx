import type { ComponentProps } from 'react';
import { Button } from '../Button';
import { space } from '../theme';

/** The wide button below a form's rows. */
export const SaveButton = (props: Omit<ComponentProps<typeof Button>, 'style'>) => (
  <Button {...props} style={{ marginHorizontal: space(4), marginTop: space(5) }} />
);
