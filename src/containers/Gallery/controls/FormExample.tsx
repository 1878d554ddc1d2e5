import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';
import type { Job } from '@vorund/korvo-hr-model/lib/records/job';
import type { Pos } from '@vorund/korvo-hr-model/lib/records/pos';
import { isValidElement, useState } from 'react';
import { v4 as uuid } from 'uuid';
import type { ChosenRow } from '../../../components/form/choices';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Divider } from '../../../components/Spacers';
import { useUser } from '../../../helpers/session';
import { fromCode, fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import { type ScheduleFields, travelScheduleRows } from '../../../shared/travel/travelScheduleRows';
import { PlainRows } from './PlainRows';
import { SampleFlow } from './SampleFlow';
import { useOutcome } from './useOutcome';

interface Fields extends ScheduleFields {
  date: string | null;
  dateDisabled: string | null;
  is: number;
  language: ChosenRow | null;
  importance: ChosenRow | null;
  serviceGrade: ChosenRow | null;
  country: ChosenRow | null;
  province: ChosenRow | null;
  city: ChosenRow | null;
  county: ChosenRow | null;
  region: (ChosenRow & { nameShot?: string }) | null;
  grade: Grade | null;
  gradeStep: number;
  job: Job | null;
  pos: Pos | null;
  approvers: Employee[];
  name: string | null;
  comment: string | null;
}

const firstValues = (): Fields => ({
  date: null,
  dateDisabled: null,
  is: 1,
  language: null,
  importance: { id: '2', name: '一般' },
  serviceGrade: null,
  country: { id: '156', name: '中华人民共和国' },
  province: null,
  city: null,
  county: null,
  region: { id: '130600', name: '保定市', nameShot: '保定' },
  grade: null,
  gradeStep: 1,
  job: null,
  pos: null,
  scheduleLines: [{ _uid: uuid() }],
  approvers: [],
  name: '王敏',
  comment: null,
});

const CHINA = '156';

/** Each place lies in the one above it. */
const places = ({ country, province, city }: Fields): FormTable<Fields> => {
  const isChina = String(country?.id) === CHINA;
  return [
    {
      row: 'choice',
      field: 'country',
      title: '国家',
      pick: (value) => pick('CountrySelectModal', { value }),
      changes: (country) => ({ country, province: null, city: null, county: null }),
    },
    {
      row: 'choice',
      field: 'province',
      title: '省份',
      placeholder: 'ProvinceSelectModal',
      disabled: !isChina,
      pick: (value) => pick('ProvinceSelectModal', { value }),
      changes: (province) => ({ province, city: null, county: null }),
    },
    {
      row: 'choice',
      field: 'city',
      title: '市/区',
      placeholder: 'CitySelectModal',
      disabled: !isChina || !province,
      pick: (value) => pick('CitySelectModal', { provinceId: province?.id, value }),
      changes: (city) => ({ city, county: null }),
    },
    {
      row: 'choice',
      field: 'county',
      title: '区县',
      placeholder: 'CountySelectModal',
      disabled: !isChina || !province || !city,
      pick: (value) => pick('CountySelectModal', { cityId: city?.id, value }),
    },
    {
      row: 'choice',
      field: 'region',
      title: '地区',
      placeholder: 'RegionSelectModal',
      showKey: 'nameShot',
      pick: async (value) => {
        const region = await pick('RegionSelectModal', { value });
        return { nameShot: region.name, ...region };
      },
    },
  ];
};

const positions = ({ grade }: Fields): FormTable<Fields> => [
  {
    row: 'choice',
    field: 'grade',
    title: '职级',
    required: '必须选择职级',
    placeholder: 'GradeSelectModal',
    pick: async (value) => (await pick('GradeSelectModal', { title: '选择职级', value: value?.id })) ?? null,
    changes: (grade) => ({ grade, gradeStep: 1 }),
  },
  {
    row: 'option',
    field: 'gradeStep',
    title: '职阶',
    required: true,
    options: Array.from({ length: grade?.maxSteps || 1 }, (_, place) => ({
      label: String(place + 1),
      value: place + 1,
    })),
  },
  {
    row: 'choice',
    field: 'job',
    title: '职位',
    placeholder: 'JobSelectModal',
    pick: async (value) => (await pick('JobSelectModal', { title: '选择职位', value })) ?? null,
  },
  {
    row: 'choice',
    field: 'pos',
    title: '岗位',
    placeholder: 'PosSelectModal',
    pick: async (value) => (await pick('PosSelectModal', { title: '选择岗位', value })) ?? null,
  },
];

export default function FormExample() {
  const { session } = useUser();
  const [initial] = useState(firstValues);

  const table = (values: Fields): FormTable<Fields> => [
    <PlainRows key="plain" />,
    {
      row: 'date',
      field: 'date',
      title: '日期',
      required: '务必选择日期',
      hiddenBorderBottom: true,
      minDate: '2019-04-06',
      maxDate: '2019-05-06',
    },
    { row: 'date', field: 'dateDisabled', title: '日期', disabled: true },
    <Divider key="flags" />,
    <HeadingRow key="flag" title="BoolItem 示例" />,
    { row: 'flag', field: 'is', title: '是否' },
    <Divider key="choices" />,
    {
      row: 'choice',
      field: 'language',
      title: '语言',
      required: '必须选择语言',
      pick: fromDictionary('dic_language', '选择语言'),
    },
    {
      row: 'choice',
      field: 'importance',
      title: '重要程度',
      required: '必须选择重要程度',
      pick: fromCode('code_importance', '选择重要程度'),
    },
    {
      row: 'choice',
      field: 'serviceGrade',
      title: '服务等级',
      pick: fromDictionary('dic_service_grade', '选择服务等级', ['70', '71']),
    },
    <Divider key="places" />,
    ...places(values),
    <Divider key="positions" />,
    ...positions(values),
    // An empty line may stay as it is here.
    ...travelScheduleRows(values.scheduleLines, session?.company).map((entry) =>
      entry && !isValidElement(entry) ? { ...entry, required: undefined } : entry,
    ),
    <Divider key="approvers" />,
    {
      row: 'people',
      field: 'approvers',
      title: '审批人',
      required: '必须添加至少一个审批人',
      pick: (value) => pick('EmployeeSelectModal', { multiple: true, indexKey: 'pid', value }),
    },
    <SampleFlow key="flow" />,
    <Divider key="texts" />,
    { row: 'text', field: 'name', title: '姓名', required: '必须填写姓名' },
    { row: 'longText', field: 'comment', title: '备注' },
  ];
  const form = useRecordForm(initial, table, { isQuiet: true });

  return (
    <RecordForm form={form}>
      <SaveButton title="提交" onPress={useOutcome(form)} />
    </RecordForm>
  );
}
