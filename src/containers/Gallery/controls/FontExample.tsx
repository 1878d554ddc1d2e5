import { ScrollView, type TextStyle, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { space } from '../../../components/theme';

type Line = [text: string, style?: TextStyle];

const PLAIN: Line[] = [
  ['测试 默认字体'],
  ['测试 默认字体', { fontSize: 14 }],
  ['测试 默认字体', { fontSize: 15 }],
  ['测试 System', { fontSize: 15, fontFamily: 'System' }],
  ['测试 Heiti SC', { fontSize: 15, fontFamily: 'Heiti SC' }],
];

const FAMILIES = {
  600: 'PingFangSC-Semibold',
  500: 'PingFangSC-Medium',
  400: 'PingFangSC-Regular',
  300: 'PingFangSC-Light',
  100: 'PingFangSC-Thin',
};

const inWeight = (fontWeight: keyof typeof FAMILIES): Line[] => [
  [`测试 fontWeight ${fontWeight}`, { fontSize: 15, fontWeight }],
  [`测试 ${FAMILIES[fontWeight]}`, { fontSize: 15, fontFamily: FAMILIES[fontWeight] }],
  ['测试 Heiti SC', { fontSize: 15, fontFamily: 'Heiti SC', fontWeight }],
];

const GROUPS = [PLAIN, ...([600, 500, 400, 300, 100] as const).map(inWeight)];

export default function FontExample() {
  return (
    <ScrollView contentContainerStyle={{ padding: space(4), gap: space(5) }}>
      {GROUPS.map((lines) => (
        <View key={lines[0][0]}>
          {lines.map(([text, style], place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: lines never move
            <AppText key={place} style={style}>
              {text}
            </AppText>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}
