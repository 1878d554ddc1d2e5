import type { EffectAction } from '@vorund/korvo-util';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { ListFooter } from '../../../components/Spacers';
import { showHint } from '../../../components/toast';
import { read, readList } from '../../../helpers/read';
import { openRoute } from '../../../navigation/navigation';
import type { DeductionParams, Filed } from '../../../navigation/params/deductions';
import type { HeldForm } from '../Held/heldKind';
import { inPlace } from '../Held/inPlace';
import { WholeRecord } from '../Held/WholeRecord';
import type { DeductionRecords } from './deductionRecords';
import { isEmpty } from './filledIn';

/** People read what is their own. */
interface Asked {
  context: 'self';
  year: number;
}

interface OfYear {
  route: { params: { year: number } };
}

/** The routes that show one record of a kind. */
type DetailOf<R> = {
  [N in keyof DeductionParams]: Filed<R> extends DeductionParams[N] ? N : never;
}[keyof DeductionParams];

const askedBy = ({ route }: OfYear): Asked => ({ context: 'self', year: route.params.year });

export const openFiled = <R,>(route: DetailOf<R>, record: R) => openRoute(route, { record });

/** The records of one kind that the company has of a year. */
export const filedList =
  <R extends object, V extends object>(
    { draw }: Pick<DeductionRecords<R, V>, 'draw'>,
    action: (asked: Asked) => EffectAction<R[] | null>,
    detail: DetailOf<R>,
    hint?: string,
  ) =>
  (props: OfYear) => (
    <Loaded load={() => readHinting(action(askedBy(props)), hint)}>
      {(records) => (
        <ScrollView>
          {inPlace(records.map((record) => draw({ record, open: () => openFiled(detail, record) })))}
          <ListFooter />
        </ScrollView>
      )}
    </Loaded>
  );

/** Tells somebody who has none where they come from. */
async function readHinting<R extends object>(action: EffectAction<R[] | null>, hint?: string) {
  const records = await readList(action);
  if (hint && records?.length === 0) showHint(hint);
  return records;
}

/** Several things that the company has of a year, which are shown together. */
export const filedParts =
  <P extends object>(
    actionsOf: (asked: Asked) => { [Part in keyof P]-?: EffectAction<P[Part] | null> },
    draw: (parts: P) => ReactElement,
    hasNothing = (parts: P) => Object.values(parts).every(isEmpty),
  ) =>
  (props: OfYear) => (
    <Loaded load={() => readParts<P>(actionsOf(askedBy(props)))}>
      {(parts) => (hasNothing(parts) ? <EmptyList /> : draw(parts))}
    </Loaded>
  );

/** Nothing when one of them fails. */
async function readParts<P extends object>(actions: { [Part in keyof P]-?: EffectAction<P[Part] | null> }) {
  const names = Object.keys(actions) as (keyof P)[];
  const answers = await Promise.all(names.map((name) => read(actions[name])));
  if (answers.some((answer) => !answer)) return;
  return Object.fromEntries(names.map((name, place) => [name, answers[place]?.data ?? undefined])) as P;
}

export const filedRecord =
  <R extends object>(groupsOf: HeldForm<R>['groupsOf']) =>
  ({ route }: { route: { params: Filed<R> } }) => (
    <WholeRecord record={route.params.record} groupsOf={groupsOf} />
  );
