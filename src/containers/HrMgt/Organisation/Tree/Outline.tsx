import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { type ReactElement, useCallback, useMemo, useState } from 'react';
import { EmptyList } from '../../../../components/list/EmptyList';
import { LongList } from '../../../../components/list/LongList';
import { Divider } from '../../../../components/Spacers';
import { idString } from '../../../../helpers/idString';
import { orgRows } from '../../../../shared/organisation/orgRows';
import { useUnitSearch } from '../../../../shared/organisation/useUnitSearch';
import { OUTLINE_ROW_HEIGHT, OutlineRow } from './OutlineRow';

interface Props {
  units: OrgTreeUnit[];
  /** For a tree that is edited. Always the same function, so that a change draws only what it changes. */
  onPress?(unit: OrgTreeUnit): void;
  /** Units that the stored tree does not have. */
  added?: Set<Id | undefined>;
  again?(): Promise<void>;
  footer: ReactElement;
}

/** The organisation tree. It opens with all its units in sight, and each can be closed. */
export function Outline({ units, onPress, added, again, footer }: Props) {
  const [closed, setClosed] = useState<ReadonlySet<Id | undefined>>(new Set());
  const { field, found, searched } = useUnitSearch(units);
  const rows = useMemo(
    () => orgRows(found, (id) => found === units && closed.has(id)),
    [found, units, closed],
  );
  const toggle = useCallback((unit: OrgTreeUnit) => {
    const id = idString(unit.objectId);
    setClosed((now) => {
      const next = new Set(now);
      if (!next.delete(id)) next.add(id);
      return next;
    });
  }, []);

  return (
    <>
      {field}
      <LongList
        key={searched}
        data={rows}
        again={again}
        keyExtractor={({ unit }) => String(unit.objectId)}
        getItemLayout={(_, index) => ({
          index,
          length: OUTLINE_ROW_HEIGHT,
          offset: index * OUTLINE_ROW_HEIGHT,
        })}
        renderItem={({ item }) => (
          <OutlineRow
            {...item}
            isClosed={found === units && closed.has(idString(item.unit.objectId))}
            isAdded={added?.has(idString(item.unit.objectId))}
            onToggle={toggle}
            onPress={onPress}
          />
        )}
        ListHeaderComponent={Divider}
        ListFooterComponent={footer}
        ListEmptyComponent={EmptyList}
      />
    </>
  );
}
