import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import dayjs from 'dayjs';
import { useId } from 'react';
import { answerTo } from '../../../components/ask';
import type { ChosenRow } from '../../../components/form/choices';
import { DAY_OF_BIRTH } from '../../../components/form/DateSelectRow';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Divider } from '../../../components/Spacers';
import { showFailure, showSuccess } from '../../../components/toast';
import { checkBy } from '../../../helpers/checkBy';
import { perform } from '../../../helpers/perform';
import { emailValidator, idnoValidator, mobileValidator, nameValidator } from '../../../helpers/validators';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { fromUnits } from '../../../navigation/fromUnits';
import { noteScreen } from '../../../navigation/navigation';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { inCapitals } from '../../../shared/person/identityDocument';
import { REGISTERED, type RegistrationResult, refusalOf } from './registrationResult';

const YOUNGEST = 16;

const initial = {
  name: '',
  gender: null as ChosenRow | null,
  birthDate: null as string | null,
  idno: '',
  mobile: '',
  email: '',
  employDate: null as string | null,
  org: null as ChosenRow | null,
};

const table = ({ gender }: typeof initial): FormTable<typeof initial> => [
  {
    row: 'text',
    field: 'name',
    title: '姓名',
    required: true,
    autoFocus: true,
    check: checkBy(nameValidator, { max: 10 }),
  },
  {
    row: 'choice',
    field: 'gender',
    title: '性别',
    required: true,
    pick: fromDictionary('dic_gender', '选择性别'),
  },
  {
    row: 'date',
    field: 'birthDate',
    title: '出生日期',
    ...DAY_OF_BIRTH,
    maxDate: dayjs().subtract(YOUNGEST, 'year').format('YYYY-MM-DD'),
  },
  {
    row: 'text',
    field: 'idno',
    title: '身份证号',
    ...inCapitals,
    check: checkBy(idnoValidator, {}, { genderId: gender?.id }),
  },
  {
    row: 'text',
    field: 'mobile',
    title: '手机号',
    required: true,
    textInputKeyboardType: 'phone-pad',
    check: checkBy(mobileValidator),
  },
  {
    row: 'text',
    field: 'email',
    title: '邮箱',
    textInputKeyboardType: 'email-address',
    check: checkBy(emailValidator),
  },
  <Divider key="employment" />,
  { row: 'date', field: 'employDate', title: '入职日期', required: true },
  { row: 'choice', field: 'org', title: '部门', pick: fromUnits },
];

/** Begins the records and the employment of a newcomer. */
export default function PersonAdd() {
  const form = useRecordForm(initial, table, { isQuiet: true });
  const screen = useId();
  const { saveAndLeave, leave } = useFormLeave(form, (values) => register(values, 0));

  async function register(values: typeof initial, ignoreSuspect: 0 | 1): Promise<boolean> {
    const isStillHere = noteScreen();
    const { gender, org, birthDate, ...typed } = values;
    const newcomer = { ...typed, genderId: gender?.id, birthDate: birthDate ?? '', orgId: org?.id };
    const action = hr.employeeSimpleRegister({ form: { ...newcomer, sendInvite: 0, ignoreSuspect } });
    // Named by the screen: after a lost answer, a corrected form still means the same newcomer.
    const answer = await perform<RegistrationResult>(
      { action, busy: '正在保存' },
      `${screen} ${ignoreSuspect}`,
    );
    if (!answer) return false;
    if (answer.data?.retCode === REGISTERED) {
      showSuccess('注册成功');
      return true;
    }
    const { text, isSuspicion, message } = refusalOf(answer.data);
    if (isSuspicion && !ignoreSuspect && isStillHere()) {
      const save = { text: '确定' };
      const giveUp = { text: '取消', isDanger: true };
      const answer = await answerTo('是否继续保存?', message, save, giveUp);
      if (answer === save.text) return register(values, 1);
      // Going back from the question leaves the form open for corrections.
      if (answer === giveUp.text) void leave();
      return false;
    }
    showFailure(isStillHere() ? text : `未注册：${text}`);
    return false;
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}
