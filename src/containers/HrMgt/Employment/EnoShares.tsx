import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { IconPrimary } from '../../../components/icons';
import { showHint } from '../../../components/toast';
import { getDate } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { enoFacets } from '../../../shared/employment/enoFacets';

const today = () => getDate(new Date());

/** What can share the cost of an employment, and how the shares are sent. */
const WAYS = {
  EnoOrgProportionsUpdate: {
    facet: enoFacets.org,
    update: hr.enoOrgProportionsUpdate,
    send: (enoOrgs: object[]) => ({ enoOrgs }),
    busy: '正在保存',
  },
  EnoJobProportionsUpdate: {
    facet: enoFacets.job,
    update: hr.enoJobProportionsUpdate,
    send: (enoJobs: object[]) => ({ enoJobs, effectDate: today() }),
    busy: '正在修改...',
  },
  EnoPosProportionsUpdate: {
    facet: enoFacets.pos,
    update: hr.enoPosProportionsUpdate,
    send: (enoPoss: object[]) => ({ enoPoss, effectDate: today() }),
    busy: '正在修改',
  },
  EnoLocProportionsUpdate: {
    facet: enoFacets.loc,
    update: hr.enoLocProportionsUpdate,
    send: (enoLocs: object[]) => ({ enoLocs }),
    busy: '正在修改',
  },
};

const PERCENTAGES = Array.from({ length: 101 }, (_, value) => ({ label: `${value}%`, value }));

/** By the id of what has it. */
type Shares = Record<string, number | null>;

/** Shares the cost of an employment among its units, jobs, positions or places. The route says among which. */
export default function EnoShares({ route }: ScreenProps<keyof typeof WAYS>) {
  const { eno, assignments } = route.params;
  const { facet, update, send, busy } = WAYS[route.name];
  const sendAndLeave = useSendAndLeave();

  const initial: Shares = Object.fromEntries(
    assignments.map(({ id, proportion }) => [id, proportion == null ? null : Math.round(proportion * 100)]),
  );
  const table = (): FormTable<Shares> =>
    assignments.flatMap((assignment) => [
      <HeadingRow key={assignment.id} title={facet.nameOf(assignment) ?? ''}>
        {assignment.isPrimary === 1 && <IconPrimary />}
      </HeadingRow>,
      { row: 'option' as const, field: String(assignment.id), title: '分摊比例', options: PERCENTAGES },
    ]);
  const form = useRecordForm(initial, table);

  function save() {
    const shares = form.validate();
    if (!shares) return;
    const shared = assignments.map((assignment) => ({
      ...assignment,
      proportion: (shares[String(assignment.id)] ?? 0) / 100,
    }));
    const total = Object.values(shares).reduce<number>((sum, share) => sum + (share ?? 0), 0);
    if (total !== 100) return showHint('百分百之和必须等于100');
    void sendAndLeave({ action: update({ enoId: eno?.id, ...send(shared) }), busy });
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={save} />
    </RecordForm>
  );
}
