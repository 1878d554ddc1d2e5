import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { isSame } from '@vorund/korvo-util';
import { useState } from 'react';
import { ask } from '../../../components/ask';
import { SaveButton } from '../../../components/form/SaveButton';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { TextButton } from '../../../components/TextButton';
import { showHint } from '../../../components/toast';
import { perform } from '../../../helpers/perform';
import { useUser } from '../../../helpers/session';
import { useHeader } from '../../../navigation/useHeader';
import { useDraftedEntry } from '../useDraftedEntry';
import { DeductionYearPage } from './DeductionYearPage';
import { type Declaration, declarationEntry, readDeclaration, type Wanted } from './declaration';
import { CHILDREN, type Change, countsOf, SPOUSE } from './deductionKinds';
import { filledIn, isEmpty } from './filledIn';

/** Declares the deductions of a year. They are kept as a draft, or go to the company as a whole. */
export default function SelfTaxZxfjkcEntry() {
  const [begun, setBegun] = useState<Wanted & { time: number }>({ time: 0 });
  const begin = (wanted: Wanted) => setBegun(({ time }) => ({ ...wanted, time: time + 1 }));
  return (
    <Loaded key={begun.time} load={() => readDeclaration(begun)}>
      {(declaration) => <Entry received={declaration} begin={begin} />}
    </Loaded>
  );
}

interface Props {
  received: Declaration;
  /** Reads a year anew. */
  begin(wanted: Wanted): void;
}

function Entry({ received, begin }: Props) {
  const { session } = useUser();
  // Keeps what was opened first: a later reading is no edit.
  const [{ year, years, known, kept, isDraft, replaced }] = useState(received);
  const [declared, setDeclared] = useState(received.declared);
  const change: Change = (patch) =>
    setDeclared((now) => ({ ...now, ...(typeof patch === 'function' ? patch(now) : patch) }));

  const isEdited = !isSame(filledIn(declared), kept);
  const loss = replaced ? `${replaced}年度的草稿将丢失` : undefined;
  const { saveAndLeave, submitAndLeave } = useDraftedEntry({
    eventType: 'ZXFJKC',
    subject: `${year}年${session?.fullname ?? ''}个税专项附加扣除信息变更申请`,
    isEdited,
    entry: () => declarationEntry({ year, known, declared }, { pid: session?.pid, enoId: session?.enoId }),
    loss,
  });
  const submit = () =>
    ask(
      '提示',
      ['确认提交？', loss].filter(Boolean).join('\n'),
      { text: '确定', does: () => void submitAndLeave() },
      { text: '取消', isDanger: true },
    );
  useHeader({ right: <HeaderTextButton title="提交" onPress={submit} /> });

  const unlessEdited = (does: () => void) =>
    isEdited
      ? ask(
          '放弃编辑内容？',
          '还没有保存的编辑内容将丢失',
          { text: '继续编辑' },
          { text: '放弃', isDanger: true, does },
        )
      : does();
  async function copy() {
    const action = payroll.taxZxfjkcCopyAllFromPrevYear({ year });
    if (!(await perform({ action, busy: '请稍候' }))) return;
    // What was entered in a draft stays.
    if (isDraft) showHint('已复制，草稿中填报的内容不变');
    begin({ year, isFiled: true });
  }
  // Into an empty year it can be copied without a question. Else what the company has would be overwritten at once.
  const copyIfMeant = () =>
    isEmpty(known)
      ? copy()
      : ask(
          `复制到${year}年度？`,
          `已有的信息将被${year - 1}年度的替换`,
          { text: '取消' },
          { text: '复制', isDanger: true, does: copy },
        );

  return (
    <DeductionYearPage
      year={year}
      years={years}
      onYear={(year) => unlessEdited(() => begin({ year }))}
      aside={<TextButton title="复制上年" onPress={() => unlessEdited(copyIfMeant)} />}
      family={[SPOUSE, CHILDREN]}
      counts={countsOf(declared)}
      open={(kind) => kind.edit(declared, change)}
    >
      <SaveButton title="保存草稿" onPress={saveAndLeave} />
    </DeductionYearPage>
  );
}
