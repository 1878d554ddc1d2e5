import type { Id } from '@vorund/korvo-util';
import type { Employee } from './employee';
import type { Pos } from './pos';

/** One dated version of the organisation tree. */
export interface OrgTree {
  /** The version's; the tree's own is `treeId`. */
  id?: Id;
  treeId?: Id;
  verNo?: number;
  dateFrom?: string;
  dateTo?: string;
  nodes?: OrgTreeUnit[] | null;
}

export interface OrgTreeUnit {
  verId?: Id;
  objectId?: Id;
  objectName?: string;
  objectCode?: string;
  /** Empty for the root. */
  parentObjectId?: Id | null;
  /** 1 for the root. */
  depth?: number;
}

/** A unit that a version of the tree leaves out. */
export interface LostOrg {
  orgId?: Id;
  name?: string;
  code?: string;
}

/** A flat list of units and what belongs to them; `parentId` makes it a tree. */
interface TreeNode<Type, Data> {
  id: string;
  name?: string;
  parentId: string | null;
  type: Type;
  data: Data;
}

export type UnitNode = TreeNode<'org', OrgTreeUnit>;
export type EmployeeNode = TreeNode<'emp', Employee> & { fullname?: string };
export type PosNode = TreeNode<'pos', Pos>;

export interface EmployeeTree {
  /** `count` tells the employees of a unit and of all units below it. */
  nodes: ((UnitNode & { count: number }) | EmployeeNode)[];
}

export interface PosTree {
  /** A unit and a position may share an `id`; only `uid` names one node. */
  nodes: ((UnitNode | PosNode) & { uid: string })[];
}
