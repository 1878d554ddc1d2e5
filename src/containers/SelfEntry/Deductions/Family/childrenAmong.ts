import type { ChildEducation, Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { toldByIdentityNumber } from '../../../../helpers/identityNumber';
import type { Beginning } from '../../../../navigation/params/held';

const isSameChild = (one: Relative, other: Relative) => one.name === other.name && one.idno === other.idno;

const isAmong = (list: Relative[], child: Relative) => list.some((one) => isSameChild(one, child));

const identityOf = ({ name, idno, birthDate, idTypeId, idTypeName, regionId, regionName }: Relative) => ({
  ...{ name, idno, birthDate },
  ...{ idTypeId, idTypeName, regionId, regionName },
});

/** Who the children of some records are, each once and without those who are known already. */
export const childrenAmong = (
  records: ChildEducation[],
  known: Relative[] = [],
): Beginning<ChildEducation>[] =>
  records
    .filter((child, place) => !isAmong(records.slice(0, place), child) && !isAmong(known, child))
    .map((child) => ({
      text: child.name ?? '',
      record: {
        ...identityOf(child),
        genderId: child.genderId ?? toldByIdentityNumber(child.idno)?.genderId,
      },
    }));

/**
 * A child stands in several records: in two lists, and in one of them once for each stage of its education. Corrected in one
 * record, where a list goes from `before` to `after`, it is corrected in the other `records`. With another name and number it
 * is another child.
 */
export function correctedIn<R extends Relative>(records: R[], before: Relative[], after: Relative[]): R[] {
  const place = before.findIndex((child, at) => child !== after[at]);
  const [known, corrected] = [before[place], after[place]];
  if (!known || !corrected || before.length !== after.length) return records;
  if (known.name !== corrected.name && known.idno !== corrected.idno) return records;
  const told = toldByIdentityNumber(corrected.idno);
  // A son or a daughter, where that is asked for.
  const relation = (one: R) => ('genderId' in one && told ? { genderId: told.genderId } : {});
  return records.map((one) =>
    one !== corrected && isSameChild(one, known)
      ? { ...one, ...identityOf(corrected), ...relation(one) }
      : one,
  );
}
