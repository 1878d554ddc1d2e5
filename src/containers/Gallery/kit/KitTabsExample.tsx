import Tabs from '@ant-design/react-native/es/tabs';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { color, space } from '../../../components/theme';

const titled = (titles: string[]) => titles.map((title) => ({ title }));

const THREE = titled(['First Tab', 'Second Tab', 'Third Tab']);
const NINE = titled(
  ['1st', '2nd', '3rd', '4th', '5th', '6th', '7th', '8th', '9th'].map((nth) => `${nth} Tab`),
);
const BOXES = [1, 2, 3, 4, 5, 6, 7, 8];

export default function KitTabsExample() {
  return (
    <View style={{ flex: 1 }}>
      <View style={{ flex: 1 }}>
        <Tabs tabs={THREE} tabBarActiveTextColor={color.blue}>
          {THREE.map(({ title }) => (
            <View key={title} style={styles.page}>
              <Text>Content of {title}</Text>
            </View>
          ))}
        </Tabs>
      </View>
      <View style={{ flex: 2 }}>
        <Tabs tabs={NINE} initialPage={1} tabBarPosition="top" tabBarActiveTextColor={color.blue}>
          {NINE.map(({ title }) => (
            <ScrollView key={title}>
              {BOXES.map((number) => (
                <View key={number} style={styles.box}>
                  <Text>
                    {title} - {number}
                  </Text>
                </View>
              ))}
            </ScrollView>
          ))}
        </Tabs>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: 150, alignItems: 'center', justifyContent: 'center', backgroundColor: color.surface },
  box: { alignItems: 'center', margin: space(2), padding: space(4), backgroundColor: color.line },
});
