import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import * as icons from '../../../components/icons';
import { LongList } from '../../../components/list/LongList';
import { space, type } from '../../../components/theme';

/** A space without a width, where a long name may go on in the next line. */
const MAY_BREAK = '\u200B';

const ALL = Object.entries(icons);

export default function IconExample() {
  return (
    <LongList
      data={ALL}
      numColumns={3}
      keyExtractor={([name]) => name}
      renderItem={({ item: [name, Icon] }) => (
        <View style={styles.cell}>
          <Icon width={50} height={50} />
          <AppText style={styles.name}>{name.replace(/\B(?=[A-Z])/g, MAY_BREAK)}</AppText>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  cell: { width: `${100 / 3}%`, alignItems: 'center', padding: space(2) },
  name: { fontSize: type.small, textAlign: 'center' },
});
