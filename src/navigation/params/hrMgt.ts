export type HrMgtParams = object;
