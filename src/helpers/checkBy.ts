import type { nameValidator } from './validators';

type Field = Parameters<typeof nameValidator>[0];

interface Rule extends Pick<Field['rule'], 'max'> {
  /** What the company has already. It passes, as the rule is for what people type. */
  known?: string | null;
}

/** Makes a form row's check of a validator. `more` is what this validator takes besides a rule and a value. */
export const checkBy =
  <F extends Field>(
    validate: (field: F) => void,
    { known, ...rule }: Rule = {},
    more?: Omit<F, keyof Field>,
  ) =>
  (value?: string | null) => {
    if (value === known) return;
    let fault: string | undefined;
    const callback = (message?: string) => {
      fault = message;
    };
    validate({ ...more, rule, value, callback } as F);
    return fault;
  };
