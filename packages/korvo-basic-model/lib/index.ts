export { auditLog } from './auditLog';
export { oss } from './oss';
export { router } from './router';
export { tiki } from './tiki';
export { user } from './user';
