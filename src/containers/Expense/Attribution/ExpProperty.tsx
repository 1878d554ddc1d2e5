import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import { answerTo } from '../../../components/ask';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Loaded } from '../../../components/list/Loaded';
import type { ScreenProps } from '../../../navigation/routes';
import { useLeave } from '../../../navigation/useLeave';
import { readPropertyColumns } from '../companyRules';
import { cellOf, lacksAttribution } from './attribution';
import { type AttributionFields, attributionRows } from './attributionRows';
import { useAttribution } from './useAttribution';

type Props = ScreenProps<'ExpProperty'>;

/** What all expenses of a report belong to. */
export default function ExpProperty(props: Props) {
  return (
    <Loaded load={readPropertyColumns}>
      {(columns) => <ReportAttribution {...props} columns={columns} />}
    </Loaded>
  );
}

async function isGivenUp() {
  const giveUp = { text: '直接返回', isDanger: true };
  return (await answerTo('费用归属尚未填写完整', undefined, { text: '继续填写' }, giveUp)) === giveUp.text;
}

function ReportAttribution({ route, columns }: Props & { columns: PropertyColumn[] }) {
  const { role, keys, onDone } = route.params;
  const attribution = useAttribution({ columns, role, cells: keys });
  const form = useRecordForm<AttributionFields>({}, () => attributionRows(attribution), { isQuiet: true });

  useLeave({
    async close() {
      // Where nothing was chosen, nothing has to be worked out.
      const settled = form.isEdited ? await attribution.settled() : attribution;
      if (!settled) return;
      const { cells } = settled;
      // The company's rules may have no cell for what is still to be chosen.
      const ofAll = columns.map(({ colId }) => cellOf(cells, colId) ?? { colId });
      if (!lacksAttribution(columns, role, ofAll)) return () => onDone?.(1, cells);
      form.validate();
      return isGivenUp();
    },
    closing: { title: '请稍候', message: '现在返回将丢失刚选择的费用归属' },
  });
  return <RecordForm form={form} />;
}
