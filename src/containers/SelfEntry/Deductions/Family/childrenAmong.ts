import type { ChildEducation, Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { toldByIdentityNumber } from '../../../../helpers/identityNumber';
import type { Beginning } from '../../../../navigation/params/held';

const isAmong = (list: Relative[], { name, idno }: Relative) =>
  list.some((one) => one.name === name && one.idno === idno);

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
