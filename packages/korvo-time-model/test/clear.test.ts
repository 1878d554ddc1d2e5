import { createStore } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import * as models from '../lib';

test('no clear empties a time model', () => {
  const store = createStore(Object.values(models));
  for (const namespace of Object.keys(models)) {
    store.dispatch({ type: `${namespace}/updateState`, payload: { kept: true } });
    store.dispatch({ type: `${namespace}/clear` });
    expect(store.getState()[namespace], namespace).toHaveProperty('kept', true);
  }
});
