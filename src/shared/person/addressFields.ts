import type { PersonAddress } from '@vorund/korvo-hr-model/lib/records/person';
import type { Field } from '../records/FieldRows';
import type { FieldGroup } from '../records/RecordView';
import { hideMiddle, hideRest } from './masks';

/** How a person is reached, where they live and where they are registered. */
export const addressFields: FieldGroup<PersonAddress>[] = [
  {
    heading: '通讯',
    fields: [
      { title: '手机', value: 'mobile', mask: 'mobile' },
      { title: '邮箱', value: 'email', mask: 'email' },
      { title: '固定电话', value: 'phone', mask: 'mobile' },
      { title: '微信号', value: 'wechat', mask: hideMiddle },
    ],
  },
  {
    heading: '居住地',
    fields: [
      { title: '国家', value: ({ region }) => region?.countryName },
      { title: '省/直辖市', value: ({ region }) => region?.provinceName },
      { title: '城市', value: ({ region }) => region?.cityName },
      { title: '区县', value: ({ region }) => region?.countyName },
      { title: '地址', value: 'address', mask: hideRest },
      { title: '邮编', value: 'postCode' },
    ],
  },
  {
    heading: '户籍地',
    fields: [
      { title: '省/直辖市', value: ({ domicileRegion }) => domicileRegion?.provinceName },
      { title: '城市', value: ({ domicileRegion }) => domicileRegion?.cityName },
      { title: '县/区', value: ({ domicileRegion }) => domicileRegion?.countyName },
      { title: '地址', value: 'domicileAddress', mask: hideRest },
    ],
  },
];

/** The same of a version that is no longer in force, which hides less. */
export const pastAddressFields: Field<PersonAddress>[] = [
  { title: '手机', value: 'mobile', mask: 'mobile' },
  { title: '邮箱', value: 'email', mask: 'email' },
  { title: '固定电话', value: 'phone' },
  { title: '微信号', value: 'wechat' },
  { title: '居住国家', value: ({ region }) => region?.countryName },
  { title: '居住省/直辖市', value: ({ region }) => region?.provinceName },
  { title: '居住城市', value: ({ region }) => region?.cityName },
  { title: '居住区县', value: ({ region }) => region?.countyName },
  { title: '居住地址', value: 'address' },
  { title: '居住邮编', value: 'postCode' },
  { title: '户籍省/直辖市', value: ({ domicileRegion }) => domicileRegion?.provinceName },
  { title: '户籍城市', value: ({ domicileRegion }) => domicileRegion?.cityName },
  { title: '户籍县/区', value: ({ domicileRegion }) => domicileRegion?.countyName },
  { title: '户籍地址', value: 'domicileAddress' },
];
