// biome-ignore-all assist/source/organizeImports: the store registers the models in this order
export { approveFlow } from './approveFlow';
export { expCashAdvance } from './expCashAdvance';
export { expManageReport } from './expManageReport';
export { expReceipt } from './expReceipt';
export { expReport } from './expReport';
export { expReportDraft } from './expReportDraft';
export { expSchedule } from './expSchedule';
export { expTravelApplictaion } from './expTravelApplictaion';
export { expense } from './expense';
export { expenseSetup } from './expenseSetup';
export { monitor } from './monitor';
export { myCashAdvance } from './myCashAdvance';
export { myExpApplication } from './myExpApplication';
export { myExpReport } from './myExpReport';
export { myExpSchedule } from './myExpSchedule';
export { myReceipt } from './myReceipt';
export { receiptRecognize } from './receiptRecognize';
