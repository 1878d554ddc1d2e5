import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PunchPlace } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { Id } from '@vorund/korvo-util';
import { useState } from 'react';
import { View } from 'react-native';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { Divider } from '../../../components/Spacers';
import { idString } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';

/** The places in use, the newest first, each with its networks. One whose networks are unknown is left out. */
async function readPlaces(excludeIds: Id[]): Promise<PunchPlace[] | undefined> {
  const excluded = new Set(excludeIds.map(idString));
  const locations = await readList(hr.systemLocationList());
  const offered = locations?.filter(({ id, timeSealed }) => !timeSealed && !excluded.has(idString(id)));
  const places = orderBy(offered, 'timeInsert', 'desc').map(async (location) => {
    const wifis = await readList(hr.systemLocationWifiListGet({ locId: location.id }));
    return wifis ? [{ ...location, wifis }] : [];
  });
  return locations && (await Promise.all(places)).flat();
}

/** Chooses a place where a work group punches. */
export default function TimeSetupLocAdd({ navigation, route }: ScreenProps<'TimeSetupLocAdd'>) {
  const { excludeIds = [], onDone } = route.params;
  const [marked, mark] = useState<PunchPlace>();

  function finish() {
    if (!marked) return;
    navigation.goBack();
    onDone?.(marked);
  }

  return (
    <Loaded load={() => readPlaces(excludeIds)}>
      {(places) => (
        <View style={{ flex: 1 }}>
          <LongList
            data={places}
            extraData={marked}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <ChoiceRow label={item.name} isChosen={item.id === marked?.id} onPress={() => mark(item)} />
            )}
            ListHeaderComponent={Divider}
          />
          <BottomBar>
            <Button title="确定" disabled={!marked} onPress={finish} style={{ flex: 1 }} />
          </BottomBar>
        </View>
      )}
    </Loaded>
  );
}
