import * as basic from '@vorund/korvo-basic-model';
import * as exp from '@vorund/korvo-exp-model';
import * as hr from '@vorund/korvo-hr-model';
import * as payroll from '@vorund/korvo-payroll-model';
import * as time from '@vorund/korvo-time-model';
import type { AnyModel } from '@vorund/korvo-util';

/** What nobody needs before the first screen behind the sign-in: a launch doesn't load it. */
export const modelsOfScreens = [basic, hr, exp, payroll, time].flatMap((index) =>
  Object.values<AnyModel>(index),
);
