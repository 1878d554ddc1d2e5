import { createActions } from '@vorund/korvo-util';
import * as models from './index';

export const hrModelActions = createActions(models);
