import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoAssignment } from '@vorund/korvo-hr-model/lib/records/eno';
import type { Id } from '@vorund/korvo-util';
import { isOn } from '../../../components/form/flags';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { IconPrimary } from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { showHint } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { type EnoFacet, enoFacets } from '../../../shared/employment/enoFacets';
import { isInUse } from '../../../shared/records/versions';
import { RecordEditPage } from '../RecordEditPage';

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

/** Whether an employment still has these, and no others. */
const isStill = ({ key }: EnoFacet, assignments: EnoAssignment[], now: EnoAssignment[]) =>
  now.length === assignments.length &&
  assignments.every((one) =>
    now.some((other) => isSameId(one.id, other.id) && isSameId(one[key] as Id, other[key] as Id)),
  );

/** By the id of what has it. */
type Shares = Record<string, number | null>;

const sharesOf = (assignments: EnoAssignment[]): Shares =>
  Object.fromEntries(
    assignments.map(({ id, proportion }) => [id, proportion == null ? null : Math.round(proportion * 100)]),
  );

/** Shares the cost of an employment among its units, jobs, positions or places. The route says among which. */
export default function EnoShares({ route }: ScreenProps<keyof typeof WAYS>) {
  const { eno, assignments } = route.params;
  const { facet, update, send, busy } = WAYS[route.name];

  /** They are sent as they were read: a colleague's transfer would be taken back. */
  async function readAgain() {
    const now = await readList(hr[`eno${facet.word}List`]({ enoId: eno?.id }));
    return now && (isStill(facet, assignments, now.filter(isInUse)) ? assignments : null);
  }

  const table = (): FormTable<Shares> =>
    assignments.flatMap((assignment, place) => [
      place > 0 && <Divider key={`above ${assignment.id}`} />,
      <HeadingRow key={assignment.id} title={facet.nameOf(assignment) ?? ''}>
        {isOn(assignment.isPrimary) && <IconPrimary />}
      </HeadingRow>,
      { row: 'option' as const, field: String(assignment.id), title: '分摊比例', options: PERCENTAGES },
    ]);

  function keep(shares: Shares) {
    const chosen = Object.values(shares);
    const total = chosen.reduce<number>((sum, share) => sum + (share ?? 0), 0);
    if (total !== 100 || chosen.includes(null)) return void showHint('百分百之和必须等于100');
    const shared = assignments.map((assignment) => ({
      ...assignment,
      proportion: (shares[String(assignment.id)] ?? 0) / 100,
    }));
    return update({ enoId: eno?.id, ...send(shared) });
  }

  return (
    <RecordEditPage
      editor={{ valuesOf: sharesOf, table, recordOf: (shares) => shares }}
      record={assignments}
      read={readAgain}
      busy={busy}
      keep={keep}
    />
  );
}
