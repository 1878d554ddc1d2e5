import type { nameValidator } from './validators';

type Field = Parameters<typeof nameValidator>[0];

/** Makes a form row's check of a validator. `more` is what this validator takes besides a rule and a value. */
export const checkBy =
  <F extends Field>(validate: (field: F) => void, rule: Field['rule'] = {}, more?: Omit<F, keyof Field>) =>
  (value?: string | null) => {
    let fault: string | undefined;
    const callback = (message?: string) => {
      fault = message;
    };
    validate({ ...more, rule, value, callback } as F);
    return fault;
  };
