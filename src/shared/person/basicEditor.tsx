import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import { membersOf } from '../../components/form/choices';
import { flagOf, isOn } from '../../components/form/flags';
import { Divider } from '../../components/Spacers';
import { checkBy } from '../../helpers/checkBy';
import { isSameId } from '../../helpers/idString';
import { idnoValidator, nameValidator } from '../../helpers/validators';
import { fromDictionary, fromDictionaryOrNone } from '../../navigation/fromDictionary';
import { pick } from '../../navigation/pick';
import { PhotoRow } from '../files/PhotoRow';
import type { RecordEditor } from '../records/recordEditor';
import { CHINA } from './china';
import { chooseCountry } from './chooseCountry';
import { IDENTITY_CARD, inCapitals, isForeign, ofIdType } from './identityDocument';
import { certificateRows, flagsOf } from './statusRows';

const PARTY_MEMBER = '1';

export interface BasicValues extends PersonBasic {
  photo: { id?: string; path?: string } | null;
}

const name = (max: number, known?: string) => checkBy(nameValidator, { max, known });

/** Name, documents and standing of a person. */
export const basicEditor: RecordEditor<PersonBasic, BasicValues> = {
  valuesOf: ({ avatarFileId, avatarFilePath, ...basic }) => ({
    ...basic,
    photo: avatarFileId || avatarFilePath ? { id: avatarFileId, path: avatarFilePath } : null,
    ...(!basic.idTypeId && membersOf('idType', IDENTITY_CARD)),
    ...(!basic.countryRegionId && !isForeign(basic.idTypeId) && membersOf('countryRegion', CHINA)),
    ...flagsOf(basic),
    isRuralDomicile: flagOf(basic.isRuralDomicile),
  }),
  table: (values, known) => [
    {
      row: 'text',
      field: 'name',
      title: '姓名',
      required: true,
      autoFocus: true,
      check: name(10, known.name),
    },
    {
      row: 'own',
      field: 'photo',
      title: '照片',
      draw: (bound) => <PhotoRow {...bound} genderId={values.genderId ?? undefined} />,
    },
    <Divider key="documents" />,
    {
      row: 'named',
      field: 'gender',
      title: '性别',
      required: true,
      pick: fromDictionary('dic_gender', '选择性别'),
    },
    {
      row: 'named',
      field: 'idType',
      title: '证件类型',
      required: true,
      pick: (value) => pick('IdTypeSelectModal', { title: '选择证件类型', value }),
      changes: (chosen) => ofIdType(chosen, values),
    },
    {
      row: 'text',
      field: 'idno',
      title: '证件号码',
      ...inCapitals,
      required: true,
      check: checkBy(idnoValidator, {}, { idTypeId: values.idTypeId ?? null, genderId: values.genderId }),
    },
    {
      row: 'named',
      field: 'countryRegion',
      title: '国家地区',
      pick: (value) => pick('CountrySelectModal', { value }),
      changes: (chosen) => chooseCountry(chosen, values),
    },
    <Divider key="names" />,
    { row: 'text', field: 'nickname', title: '别名', check: name(8, known.nickname) },
    { row: 'text', field: 'nameUsed', title: '曾用名', check: name(10, known.nameUsed) },
    {
      row: 'named',
      field: 'maritalStatus',
      title: '婚姻状况',
      pick: fromDictionaryOrNone('dic_marital_status', '选择婚姻状况'),
    },
    <Divider key="standing" />,
    {
      row: 'named',
      field: 'profTitle',
      title: '技术职称',
      pick: (value) =>
        pick('DirDicSelectModal', { title: '选择职称', tableName: 'dic_prof_title', allowNull: true, value }),
    },
    {
      row: 'named',
      field: 'politicsStatus',
      title: '政治面貌',
      pick: fromDictionaryOrNone('dic_politics_status', '选择政治面貌'),
    },
    {
      row: 'date',
      field: 'partyDate',
      title: '入党时间',
      disabled: !isSameId(values.politicsStatusId, PARTY_MEMBER),
    },
    { row: 'text', field: 'title', title: '头衔', check: name(3, known.title) },
    { row: 'date', field: 'firstEmpDate', title: '参加工作日期' },
    <Divider key="residence" />,
    { row: 'text', field: 'nameCn', title: '中文姓名', check: name(8, known.nameCn) },
    { row: 'flag', field: 'nonMainlandResident', title: '境外人员' },
    { row: 'flag', field: 'isRuralDomicile', title: '农村户籍' },
    ...certificateRows(values),
    <Divider key="army" />,
    { row: 'flag', field: 'isVeteran', title: '退伍军人' },
    {
      row: 'date',
      field: 'militaryRetireDate',
      title: '退役日期',
      disabled: !isOn(values.isVeteran),
    },
  ],
  recordOf: ({ photo, ...basic }) => ({
    ...basic,
    avatarFileId: photo?.id,
    avatarFilePath: photo?.path,
  }),
};
