import type { ChildEducation, Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { toldByIdentityNumber } from '../../../../helpers/identityNumber';
import type { Beginning } from '../../../../navigation/params/held';

const isSameChild = (one: Relative, other: Relative) => one.name === other.name && one.idno === other.idno;

const isAmong = (list: Relative[], child: Relative) => list.some((one) => isSameChild(one, child));

/** Who the children of some records are, each once and without those who are known already. */
export const childrenAmong = (
  records: ChildEducation[],
  known: Relative[] = [],
): Beginning<ChildEducation>[] =>
  records
    .filter((child, place) => !isAmong(records.slice(0, place), child) && !isAmong(known, child))
    .map(({ name, idno, birthDate, genderId, idTypeId, idTypeName, regionId, regionName }) => ({
      text: name ?? '',
      record: {
        name,
        idno,
        birthDate,
        idTypeId,
        idTypeName,
        regionId,
        regionName,
        genderId: genderId ?? toldByIdentityNumber(idno)?.genderId,
      },
    }));

/** What is corrected of one of the children is corrected in that child's education, too. */
export function correctedIn(records: ChildEducation[], before: Relative[], after: Relative[]) {
  const place = before.findIndex((child, at) => child !== after[at]);
  if (place < 0 || before.length !== after.length) return records;
  return records.map((one) => (isSameChild(one, before[place]) ? { ...one, ...after[place] } : one));
}
