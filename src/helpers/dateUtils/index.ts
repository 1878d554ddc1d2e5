export { v4 as uuid } from 'uuid';
export * from './dates';
export * from './money';
export * from './records';
