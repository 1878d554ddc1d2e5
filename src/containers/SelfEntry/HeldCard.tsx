import { isOn } from '../../components/form/flags';
import type { Field } from '../../shared/records/FieldRows';
import { RecordCard } from '../../shared/records/RecordCard';
import type { HeldItem } from './Held/heldKind';

interface Props<R> {
  item: HeldItem<R>;
  fields: Field<R>[];
  /** For a kind that is shown whole on a screen of its own. */
  hasDetail?: boolean;
  /** Marks the first among several. */
  isPrimary?: string | number | boolean;
}

/** One record of a list, with what can be done with it below. */
export const HeldCard = <R extends object>({ item, fields, hasDetail, isPrimary }: Props<R>) => (
  <RecordCard
    record={item.record}
    fields={fields}
    isPrimary={isOn(isPrimary)}
    actions={[
      ...(hasDetail ? [{ text: '详情', does: item.open }] : []),
      { text: '编辑', does: item.edit },
      { text: '删除', isDanger: true, does: item.remove },
    ]}
  />
);
