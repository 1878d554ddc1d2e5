import type { PersonIdentity } from '@vorund/korvo-hr-model/lib/records/person';
import type { Choice } from '@vorund/korvo-util';
import { choiceOf, membersOf } from '../../components/form/choices';
import { DAY_OF_BIRTH } from '../../components/form/DateSelectRow';
import type { FormTable } from '../../components/form/formTable';
import { Divider } from '../../components/Spacers';
import { checkBy } from '../../helpers/checkBy';
import { nameValidator } from '../../helpers/validators';
import { fromDictionary, fromDictionaryOrNone } from '../../navigation/fromDictionary';
import { pick } from '../../navigation/pick';
import type { RecordEditor } from '../records/recordEditor';
import { emptying, regionOf } from './addressLevels';
import { CHINA, isChina } from './china';

type Colours = Choice<'bloodType' | 'eyeColor' | 'hairColor' | 'skinColor'>;

const colourRows = [
  {
    row: 'named',
    field: 'bloodType',
    title: '血型',
    pick: fromDictionaryOrNone('dic_blood_type', '选择血型'),
  },
  {
    row: 'named',
    field: 'eyeColor',
    title: '眼睛颜色',
    pick: fromDictionaryOrNone('dic_eye_color', '选择眼睛颜色'),
  },
  {
    row: 'named',
    field: 'hairColor',
    title: '头发颜色',
    pick: fromDictionaryOrNone('dic_hair_color', '选择头发颜色'),
  },
  {
    row: 'named',
    field: 'skinColor',
    title: '肤色',
    pick: fromDictionaryOrNone('dic_skin_color', '选择肤色'),
  },
] satisfies FormTable<Colours>;

/** What a person was born with, as far as it can be seen. */
export const colourEditor: RecordEditor<PersonIdentity> = {
  valuesOf: (identity) => identity,
  table: () => colourRows,
  recordOf: (values) => values,
};

/** Where, when and as whom a person was born. */
export const identityEditor: RecordEditor<PersonIdentity, PersonIdentity & Choice<'country' | 'province'>> = {
  valuesOf: ({ birthRegion, ...identity }) => ({
    ...identity,
    ...(!identity.nationId && membersOf('nation', { id: '1', name: '汉族' })),
    ...(!identity.motherLangId && membersOf('motherLang', { id: '1', name: '汉语' })),
    ...membersOf('country', choiceOf(birthRegion ?? {}, 'country') ?? CHINA),
    ...membersOf('province', choiceOf(birthRegion ?? {}, 'province')),
  }),
  table: ({ countryId }, known) => [
    {
      row: 'named',
      field: 'gender',
      title: '性别',
      required: true,
      pick: fromDictionary('dic_gender', '选择性别'),
    },
    { row: 'date', field: 'birthDate', title: '出生日期', ...DAY_OF_BIRTH },
    <Divider key="place" />,
    {
      row: 'named',
      field: 'country',
      title: '出生国家',
      pick: (value) => pick('CountrySelectModal', { value }),
      changes: emptying('country', 'province'),
    },
    {
      row: 'named',
      field: 'province',
      title: '出生省/直辖市',
      disabled: !isChina(countryId),
      // A birth place is kept by its code.
      pick: async (value) => {
        const { id, code = id, name } = await pick('ProvinceSelectModal', { value });
        return { id: code, name };
      },
    },
    {
      row: 'text',
      field: 'birthLoc',
      title: '出生地址',
      check: checkBy(nameValidator, { max: 10, known: known.birthLoc }),
    },
    <Divider key="people" />,
    { row: 'named', field: 'nation', title: '民族', pick: fromDictionary('dic_nation', '选择民族') },
    { row: 'named', field: 'motherLang', title: '母语', pick: fromDictionary('dic_language', '选择母语') },
    <Divider key="colours" />,
    ...colourRows,
  ],
  recordOf({ countryId, countryName, provinceId, provinceName, ...identity }, known) {
    const chosen = { countryId, countryName, provinceId, provinceName };
    const { region, regionId } = regionOf(chosen, known.birthRegion, known.birthRegionId);
    return { ...identity, birthRegion: region, birthRegionId: regionId };
  },
};
