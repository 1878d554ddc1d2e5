import type { PersonAddress } from '@vorund/korvo-hr-model/lib/records/person';
import { HeadingRow } from '../../components/form/HeadingRow';
import { Divider } from '../../components/Spacers';
import { checkBy } from '../../helpers/checkBy';
import {
  emailValidator,
  mobileValidator,
  phoneValidator,
  postCodeValidator,
  textValidator,
} from '../../helpers/validators';
import { pick } from '../../navigation/pick';
import type { RecordEditor } from '../records/recordEditor';
import { type AddressLevels, addressOf, emptying, levelsOf } from './addressLevels';
import { isChina } from './china';

const atMost = (max: number, known?: string) => checkBy(textValidator, { max, known });

const heading = (title: string) => [
  <Divider key={`above ${title}`} />,
  <HeadingRow key={title} title={title} />,
];

/** How a person is reached, where they live and where they are registered. */
export const addressEditor: RecordEditor<PersonAddress, AddressLevels> = {
  valuesOf: levelsOf,
  table: ({ countryId, provinceId, cityId, domicileProvinceId, domicileCityId }, known) => [
    <HeadingRow key="通讯" title="通讯" />,
    {
      row: 'text',
      field: 'mobile',
      title: '手机',
      required: true,
      textInputKeyboardType: 'number-pad',
      check: checkBy(mobileValidator, { known: known.mobile }),
    },
    {
      row: 'text',
      field: 'email',
      title: '邮箱',
      required: true,
      check: checkBy(emailValidator, { known: known.email }),
    },
    {
      row: 'text',
      field: 'phone',
      title: '固定电话',
      check: checkBy(phoneValidator, { known: known.phone }),
    },
    { row: 'text', field: 'wechat', title: '微信号' },
    ...heading('居住地'),
    {
      row: 'named',
      field: 'country',
      title: '国家',
      pick: (value) => pick('CountrySelectModal', { value }),
      changes: emptying('country', 'province', 'city', 'county'),
    },
    {
      row: 'named',
      field: 'province',
      title: '省/直辖市',
      disabled: !isChina(countryId),
      pick: (value) => pick('ProvinceSelectModal', { value }),
      changes: emptying('province', 'city', 'county'),
    },
    {
      row: 'named',
      field: 'city',
      title: '市/区',
      disabled: !isChina(countryId) || !provinceId,
      pick: (value) => pick('CitySelectModal', { provinceId, value }),
      changes: emptying('city', 'county'),
    },
    {
      row: 'named',
      field: 'county',
      title: '区/县',
      disabled: !isChina(countryId) || !provinceId || !cityId,
      pick: (value) => pick('CountySelectModal', { cityId, value }),
    },
    { row: 'text', field: 'address', title: '地址', check: atMost(30, known.address) },
    {
      row: 'text',
      field: 'postCode',
      title: '邮政编码',
      textInputKeyboardType: 'number-pad',
      check: checkBy(postCodeValidator, { known: known.postCode }),
    },
    ...heading('户籍地'),
    {
      row: 'named',
      field: 'domicileProvince',
      title: '省/直辖市',
      pick: (value) => pick('ProvinceSelectModal', { value }),
      changes: emptying('domicileProvince', 'domicileCity', 'domicileCounty'),
    },
    {
      row: 'named',
      field: 'domicileCity',
      title: '城市',
      disabled: !domicileProvinceId,
      pick: (value) => pick('CitySelectModal', { provinceId: domicileProvinceId, value }),
      changes: emptying('domicileCity', 'domicileCounty'),
    },
    {
      row: 'named',
      field: 'domicileCounty',
      title: '县/区',
      disabled: !domicileProvinceId || !domicileCityId,
      pick: (value) => pick('CountySelectModal', { cityId: domicileCityId, value }),
    },
    { row: 'text', field: 'domicileAddress', title: '地址', check: atMost(16, known.domicileAddress) },
  ],
  recordOf: addressOf,
};
