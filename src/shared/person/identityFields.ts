import type { PersonIdentity } from '@vorund/korvo-hr-model/lib/records/person';
import type { Field } from '../records/FieldRows';
import type { FieldGroup } from '../records/RecordView';

/** What a person was born with. */
export const colourFields: Field<PersonIdentity>[] = [
  { title: '血型', value: 'bloodTypeName', mask: 'all' },
  { title: '眼睛颜色', value: 'eyeColorName' },
  { title: '头发颜色', value: 'hairColorName' },
  { title: '肤色', value: 'skinColorName' },
];

export const identityFields: FieldGroup<PersonIdentity>[] = [
  {
    fields: [
      { title: '性别', value: 'genderName' },
      { title: '出生日期', value: 'birthDate', as: 'date', mask: 'birthdate' },
    ],
  },
  {
    fields: [
      { title: '出生国家', value: ({ birthRegion }) => birthRegion?.countryName },
      { title: '出生省份', value: ({ birthRegion }) => birthRegion?.provinceName, mask: 'all' },
      { title: '出生地址', value: 'birthLoc', mask: 'all' },
    ],
  },
  {
    fields: [
      { title: '民族', value: 'nationName' },
      { title: '母语', value: 'motherLangName' },
    ],
  },
  { fields: colourFields },
  {
    fields: [
      { title: '属相', value: 'animalSignName' },
      { title: '星座', value: 'starSignName' },
    ],
  },
];
