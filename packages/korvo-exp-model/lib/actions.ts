import { createActions } from '@vorund/korvo-util';
import * as models from './index';

export const expModelActions = createActions(models);
