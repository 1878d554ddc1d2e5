import type { ParticipantList } from '@vorund/korvo-exp-model/lib/records/approval';
import type { Id } from '@vorund/korvo-util';
import { listOf } from '../../../helpers/records';

/** Who audits: a user, as pickers give one. */
export interface Auditor {
  userId?: Id;
  fullname?: string;
}

/** Where the auditors come from: people who are named, or somebody's manager, a role and the like. */
const NAMED = ['1', '2', '3', '10', '11', '12'];
const FOUND = ['21', '22', '23', '24', '90', '91'];

export function hasAuditors({ listSourceId = '', objects }: ParticipantList) {
  return FOUND.includes(listSourceId) || (NAMED.includes(listSourceId) && listOf(objects).length > 0);
}

export const namedAuditors = ({ listSourceId = '', objects }: ParticipantList): Auditor[] =>
  NAMED.includes(listSourceId)
    ? listOf(objects).flatMap(({ objectId, objectName }) =>
        objectName ? { userId: objectId, fullname: objectName } : [],
      )
    : [];
