import type { Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { membersOf } from '../../../../components/form/choices';
import { DAY_OF_BIRTH } from '../../../../components/form/DateSelectRow';
import type { FormTable } from '../../../../components/form/formTable';
import { toldByIdentityNumber } from '../../../../helpers/identityNumber';
import { maskString } from '../../../../helpers/maskString';
import { fromDictionary } from '../../../../navigation/fromDictionary';
import { pick } from '../../../../navigation/pick';
import { CHINA } from '../../../../shared/person/china';
import {
  checkNumberOf,
  chooseIdType,
  hasIdentityCard,
  IDENTITY_CARD,
} from '../../../../shared/person/identityDocument';
import type { Field } from '../../../../shared/records/FieldRows';

/** Whoever has no other papers yet has those that most people have. */
export const withPapers = <R extends Relative>(person: R): R => ({
  ...person,
  ...(person.idTypeId == null && membersOf('idType', IDENTITY_CARD)),
  ...(person.regionId == null && membersOf('region', CHINA)),
});

/** Who somebody is, to read. */
export const identityFields = (nameTitle = '姓名'): Field<Relative>[] => [
  { title: nameTitle, value: 'name' },
  { title: '身份证件类型', value: 'idTypeName' },
  {
    title: '身份证件号码',
    value: (one) => (hasIdentityCard(one) ? maskString(one.idno, 'idno') : one.idno),
  },
  { title: '出生日期', value: 'birthDate', as: 'date' },
  { title: '国籍(地区)', value: 'regionName' },
];

export interface Differences {
  /** Of the name where it is read. */
  ownTitle?: string;
  nameTitle?: string;
  wrongNumber?: string;
  /** Somebody whose day of birth nobody needs to know. */
  isAgeless?: boolean;
}

/** Who somebody is, to fill in. The number of an identity card tells the day of birth, and a son from a daughter. */
export function identityRows(person: Relative, differences: Differences = {}): FormTable<Relative> {
  const { nameTitle = '姓名', wrongNumber = '请填写身份证件号码', isAgeless } = differences;
  return [
    { row: 'text', field: 'name', title: nameTitle, required: '请填写姓名' },
    {
      row: 'named',
      field: 'idType',
      title: '证件类型',
      required: '请选择证件类型',
      pick: fromDictionary('dic_id_type', '选择证件类型'),
      changes: (chosen) => chooseIdType(chosen, person),
    },
    {
      row: 'text',
      field: 'idno',
      title: '证件号码',
      required: wrongNumber,
      check: checkNumberOf(person, wrongNumber),
      changes(idno) {
        return { idno, ...(hasIdentityCard(person) && toldByIdentityNumber(idno)) };
      },
    },
    {
      row: 'date',
      field: 'birthDate',
      title: '出生日期',
      required: !isAgeless && '请选择出生日期',
      ...DAY_OF_BIRTH,
    },
    {
      row: 'named',
      field: 'region',
      title: '国籍(地区)',
      required: '请选择国籍(地区)',
      pick: (value) => pick('CountrySelectModal', { value }),
    },
  ];
}
