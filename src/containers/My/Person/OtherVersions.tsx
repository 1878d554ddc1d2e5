import type { Offer } from '../../../components/frame/Offers';
import type { Field } from '../../../shared/records/FieldRows';
import { PastRecords } from '../../../shared/records/PastRecords';
import { RecordCard } from '../../../shared/records/RecordCard';
import { currentOf, sortedByToday, type Version } from '../../../shared/records/versions';

interface Props<R> {
  versions: R[];
  fields: Field<R>[];
  headingOf(version: R): string;
  pastActionsOf?(version: R): Offer[];
}

/** What stands below the version in force: those that have yet to begin, or were never ended, and what was before. */
export function OtherVersions<R extends Version>(props: Props<R>) {
  const { versions, fields, headingOf, pastActionsOf } = props;
  const { inForce, ahead, past } = sortedByToday(versions);
  const current = currentOf(versions);
  return (
    <>
      {[...inForce, ...ahead]
        .filter((version) => version !== current)
        .map((version) => (
          <RecordCard
            key={version.id}
            record={version}
            heading={headingOf(version)}
            fields={fields}
            actions={inForce.includes(version) ? pastActionsOf?.(version) : undefined}
          />
        ))}
      <PastRecords
        title="以前的"
        records={past}
        fields={fields}
        headingOf={headingOf}
        actionsOf={pastActionsOf}
      />
    </>
  );
}
