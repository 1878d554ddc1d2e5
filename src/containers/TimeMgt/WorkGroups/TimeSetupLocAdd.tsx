import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { WorkLocation } from '@vorund/korvo-hr-model/lib/records/system';
import type { PunchPlace } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { Id } from '@vorund/korvo-util';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { LoadingView } from '../../../components/LoadingView';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { Divider } from '../../../components/Spacers';
import { idString, isSameId } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';

type Props = ScreenProps<'TimeSetupLocAdd'>;

/** The places in use, the newest first. */
async function readPlaces(excludeIds: Id[]) {
  const excluded = new Set(excludeIds.map(idString));
  const locations = await readList(hr.systemLocationList());
  const offered = locations?.filter(({ id, timeSealed }) => !timeSealed && !excluded.has(idString(id)));
  return offered && orderBy(offered, 'timeInsert', 'desc');
}

/** Adds the networks of each place. One comes into sight with its answer, below the others, so that no row moves. */
function useNetworks(locations: WorkLocation[]) {
  const [places, setPlaces] = useState(new Map<Id, PunchPlace>());
  const [isLoading, setLoading] = useState(true);
  useEffect(() => {
    const readings = locations.map(async (location) => {
      const wifis = await readList(hr.systemLocationWifiListGet({ locId: location.id }));
      if (wifis) setPlaces((before) => new Map(before).set(location.id, { ...location, wifis }));
    });
    void Promise.all(readings).then(() => setLoading(false));
  }, [locations]);
  return { places: [...places.values()], isLoading };
}

/** Chooses a place where a work group punches. */
export default function TimeSetupLocAdd(props: Props) {
  const { excludeIds = [] } = props.route.params;
  return (
    <Loaded load={() => readPlaces(excludeIds)}>
      {(locations) => <Places {...props} locations={locations} />}
    </Loaded>
  );
}

function Places({ navigation, route, locations }: Props & { locations: WorkLocation[] }) {
  const { places, isLoading } = useNetworks(locations);
  const [marked, mark] = useState<PunchPlace>();

  function finish() {
    if (!marked) return;
    navigation.goBack();
    route.params.onDone?.(marked);
  }

  if (places.length === 0) return isLoading ? <LoadingView loading /> : <EmptyList />;
  return (
    <View style={{ flex: 1 }}>
      <LongList
        data={places}
        extraData={marked}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ChoiceRow label={item.name} isChosen={isSameId(item.id, marked?.id)} onPress={() => mark(item)} />
        )}
        ListHeaderComponent={Divider}
      />
      <BottomBar>
        <Button title="确定" disabled={!marked} onPress={finish} style={{ flex: 1 }} />
      </BottomBar>
    </View>
  );
}
