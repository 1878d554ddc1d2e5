import type { Id, Json } from '@vorund/korvo-util';

type Ids = { [Level in 'procId' | 'stageId' | 'pathId' | 'stepId']?: Id | null };

/** A process, stage, path or step: the service's record, with the levels that were loaded beneath it. */
type Node = Record<string, Json>;

const find = (nodes: Node[] | undefined, id?: Id | null): Node | null =>
  (id && nodes?.find((node) => node?.id === id)) || null;

export const getProc = (procs: Node[], { procId }: Ids) => find(procs, procId);

export const getStage = (procs: Node[], ids: Ids) => find(getProc(procs, ids)?.stages, ids.stageId);

/** Without a `pathId` the stage's first path. */
export function getPath(procs: Node[], ids: Ids): Node | null {
  const paths = getStage(procs, ids)?.paths;
  return ids.pathId ? find(paths, ids.pathId) : (paths?.[0] ?? null);
}

export const getStep = (procs: Node[], ids: Ids) => find(getPath(procs, ids)?.steps, ids.stepId);
