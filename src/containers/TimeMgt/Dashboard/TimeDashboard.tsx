import { AttendanceDashboard } from './AttendanceDashboard';

export default AttendanceDashboard;
