import { ExpDashboard } from './ExpDashboard';

export default ExpDashboard;
