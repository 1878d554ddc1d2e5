import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ProfileSection, ProfileSummary } from '@vorund/korvo-hr-model/lib/records/profile';
import type { Id } from '@vorund/korvo-util';
import { readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';

const PERSON = 'person';

export const readProfile = (pid?: Id) =>
  readRecord<ProfileSummary>(hr.profileGet({ objectTypeId: PERSON, objectId: pid }));

export const tabsOf = ({ template }: ProfileSummary) => listOf(template?.tabs);

export const sectionsOf = (tab?: { sections?: ProfileSection[] }) => listOf(tab?.sections);

export const objectTypeOf = ({ template }: ProfileSummary) => template?.types?.[0]?.objectTypeId ?? PERSON;
