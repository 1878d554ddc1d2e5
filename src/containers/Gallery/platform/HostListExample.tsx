import { useState } from 'react';
import { FlatList, Pressable, SectionList, StyleSheet, Text, View } from 'react-native';

const ROWS = [1, 2, 3].map((id) => ({ id, title: `Title${id}` }));

const SECTIONS = [
  { title: 'Title1', data: ['item1', 'item2'] },
  { title: 'Title2', data: ['item3', 'item4'] },
  { title: 'Title3', data: ['item5', 'item6'] },
];

export default function HostListExample() {
  const [selected, setSelected] = useState<Record<number, boolean>>({});
  return (
    <View style={styles.screen}>
      <View style={styles.part}>
        <Text style={styles.heading}>FlatList</Text>
        <FlatList
          data={ROWS}
          extraData={selected}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { id, title } }) => (
            <Pressable
              accessibilityRole="button"
              onPress={() => setSelected((now) => ({ ...now, [id]: !now[id] }))}
              style={styles.row}
            >
              <Text style={{ color: selected[id] ? 'red' : 'black' }}>{title}</Text>
            </Pressable>
          )}
        />
      </View>
      <View style={styles.part}>
        <Text style={styles.heading}>SectionList</Text>
        <SectionList
          sections={SECTIONS}
          keyExtractor={(item, index) => item + index}
          renderSectionHeader={({ section }) => <Text style={styles.title}>{section.title}</Text>}
          renderItem={({ item }) => <Text>{item}</Text>}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  part: { flex: 1 },
  heading: { fontSize: 30 },
  row: { marginTop: 20, backgroundColor: 'lightpink' },
  title: { fontWeight: 'bold' },
});
