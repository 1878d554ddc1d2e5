import { WorkGroupList } from './WorkGroupList';

export default WorkGroupList;
