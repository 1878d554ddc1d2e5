import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Region } from '@vorund/korvo-basic-model/lib/records/dictionary';
import { FlatList, StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Loaded } from '../../../components/list/Loaded';
import { ListFooter } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { groupBy } from '../../../helpers/groupBy';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { Chips } from './Chips';
import { ModalHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';

/** Municipalities, special regions and everything of a city's rank. */
const REGION_TYPES = ['21', '23', '30', '31', '32', '33'];

export default function RegionSelectModal({ navigation, route }: ScreenProps<'RegionSelectModal'>) {
  function done(region: Region) {
    navigation.goBack();
    route.params.onDone?.(region);
  }

  return (
    <PickerScreen>
      <ModalHeader title="选择地区" doneButtonVisible={false} onPressClose={navigation.goBack} />
      <Loaded load={() => readList(basic.basicRegionListGet({ regionTypeIds: REGION_TYPES }))}>
        {(regions) => (
          <FlatList
            data={byInitial(regions)}
            keyExtractor={([initial]) => initial}
            initialNumToRender={4}
            renderItem={({ item: [initial, group] }) => (
              <>
                <AppText accessibilityRole="header" style={styles.initial}>
                  {initial}
                </AppText>
                <Chips rows={group} chosenId={route.params.value?.id} onPress={done} />
              </>
            )}
            ListFooterComponent={ListFooter}
          />
        )}
      </Loaded>
    </PickerScreen>
  );
}

/** The groups stand in the order of their letters, the regions of a group in the service's. */
const byInitial = (regions: Region[]) =>
  [...groupBy(regions, ({ pysx }) => pysx?.[0] ?? '#')].sort(([a], [b]) => (a < b ? -1 : 1));

const styles = StyleSheet.create({
  initial: { paddingTop: space(3), paddingHorizontal: space(4), paddingBottom: space(1), color: color.label },
});
