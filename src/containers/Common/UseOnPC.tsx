import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconUseOnPc } from '../../components/icons';
import { color, radius, space } from '../../components/theme';
import { DESKTOP_URL } from '../../config/settings';

/** Stands for a feature that only the desktop client has. */
export default function UseOnPC() {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <IconUseOnPc />
      <View style={styles.box}>
        <AppText style={styles.line}>在电脑上下载安装 Windows 客户端使用</AppText>
        <AppText selectable style={styles.line}>
          {DESKTOP_URL}
        </AppText>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: space(20), paddingHorizontal: space(6) },
  box: {
    alignSelf: 'stretch',
    marginTop: space(6),
    padding: space(4),
    gap: space(2),
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  line: { textAlign: 'center', color: color.label },
});
