import { View } from 'react-native';

const BLUES = ['powderblue', 'skyblue', 'steelblue'];

export default function FlexboxExample() {
  return (
    <View style={{ flex: 1, flexDirection: 'row' }}>
      {BLUES.map((backgroundColor) => (
        <View key={backgroundColor} style={{ width: 50, height: 50, backgroundColor }} />
      ))}
    </View>
  );
}
