import type { EffectAction } from '@vorund/korvo-util';
import { useId, useState } from 'react';
import { useRecordForm } from '../../components/form/useRecordForm';
import { type Performance, perform } from '../../helpers/perform';
import { useFormLeave } from '../../navigation/useFormLeave';
import { readThenSend } from '../../shared/records/readThenSend';
import type { RecordEditor } from '../../shared/records/recordEditor';
import { currentOf } from '../../shared/records/versions';
import { withEmptied } from '../../shared/records/withEmptied';

const CHANGED = '其他人改过的内容已经更新，请核对后再保存';
const GONE = '其他人已更改这条记录，请返回查看';

export interface RecordEditing<R extends object, V extends object, S extends object> {
  editor: RecordEditor<R, V, S>;
  /** What the form starts with; there is none yet while one is added. */
  record?: R;
  busy?: string;
  /** Begins a new version, unless that would be the same. */
  isChange?: boolean;
  /** What is wrong is told under its rows alone, where their words say too little elsewhere. */
  isQuiet?: boolean;
  /** Gives the record as it is by now, or null when it has gone. Without it nothing is compared, as when one is added. */
  read?(): Promise<R | null | undefined>;
  /** What keeps the record. Nothing where it cannot be kept, of which the person knows the reason. */
  keep(record: S, known: R): EffectAction | undefined;
}

/**
 * The form of one record, and the ways out of it. What is saved replaces the whole record, so it is read once more before.
 * Where a colleague has changed something that the form shows, nothing is sent: the form takes it over, keeps what the
 * person has edited, and lets them look at both before they save again.
 */
export function useRecordEditor<R extends object, V extends object = R, S extends object = R>(
  editing: RecordEditing<R, V, S>,
) {
  const { editor, isChange, isQuiet, read, keep } = editing;
  const { busy = isChange ? '正在变更' : '正在保存' } = editing;
  const [record, setRecord] = useState(editing.record ?? ({} as R));
  const form = useRecordForm(editor.valuesOf(record), (values) => editor.table(values, record), { isQuiet });
  const screen = useId();
  const send = (performance: Performance) => perform(performance, screen);

  const ways = useFormLeave(form, (values) => {
    // A record that has ended begins anew by a change, even by one of nothing.
    if (isChange && !form.isEdited && currentOf([record])) return true;
    const action = keep(withEmptied(editor.recordOf(values, record), record), record);
    if (!action || !read) return action && send({ busy, action });
    return readThenSend({
      busy,
      read,
      decide(now, isStillHere) {
        if (now && form.keeps(editor.valuesOf(now))) return action;
        // There is no form any more in which to look at both.
        if (!now || !isStillHere) return GONE;
        setRecord(now);
        return CHANGED;
      },
      send,
    });
  });
  return { form, ...ways };
}
