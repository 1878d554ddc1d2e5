import { StackActions } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { BottomTabs } from '../../../components/BottomTabs';
import { TextButton } from '../../../components/TextButton';
import { color, space } from '../../../components/theme';
import { showSuccess } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { useUser } from '../../../helpers/session';
import { navigation as root } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { Clock } from './Clock';
import { PunchButton } from './PunchButton';
import { getLocInfo, getRadius } from './punchPlace';
import { useTimePunch } from './useTimePunch';

const IN = { label: '签到', punchTypeId: 10 };
const OUT = { label: '签退', punchTypeId: 11 };

/** Each way to punch, and the ways that lead on from it. */
const MODES = {
  signIn: { ...IN, title: '签到', isOutside: false, links: ['signOutSide', 'leave', 'signOff'] },
  signOutSide: { ...IN, title: '外勤签到', isOutside: true, links: ['signIn'] },
  signOff: { ...OUT, title: '签退', isOutside: false, links: ['signOffOutside', 'signIn'] },
  signOffOutside: { ...OUT, title: '外勤签退', isOutside: true, links: ['signOff', 'signIn'] },
} as const;

type Mode = keyof typeof MODES;

const TABS = [
  { key: 'punch', title: '打卡' },
  { key: 'record', title: '打卡记录' },
  { key: 'punchMend', title: '补卡申请' },
];

export default function SelfTimePunch({ navigation }: ScreenProps<'SelfTimePunch'>) {
  const { session } = useUser();
  const [punchState, setPunchState] = useState<Mode>();
  const mode = MODES[punchState ?? 'signIn'];
  const { context, place, isNormal, abnormalReason, isLost, retry, punch } = useTimePunch();

  useHeader({ title: punchState ? mode.title : '打卡' });

  const openMap = () =>
    navigation.navigate('SelfTimePunchMap', {
      circlesDataSource: getLocInfo(context ?? {}),
      circleRadius: getRadius(context ?? {}),
      curLat: place?.lat,
      curLon: place?.lon,
    });

  async function send() {
    const punched = await punch(mode);
    if (!punched) return;
    // The screen may stay open until the next morning, when another punch is due.
    setPunchState(undefined);
    if (!navigation.isFocused()) return showSuccess('打卡成功');
    navigation.navigate('SelfTimePunchSuccess', {
      punchTime: dayjs(punched.time).format('HH:mm:ss'),
      geoName: punched.place?.formattedAddress,
      otherInfo: null,
      // Leaves this screen too.
      onDone: () => root.dispatch(StackActions.pop(2)),
    });
  }

  /** The other tabs are screens of their own, from which one comes back to this. */
  function handleTabChange(key: string) {
    if (key === 'record')
      navigation.navigate('TimeQueryPunchDetail', {
        title: session?.fullname ?? '打卡记录',
        enoId: session?.enoId,
      });
    if (key === 'punchMend') navigation.navigate('TimeAskPunchMendApply');
  }

  return (
    <BottomTabs tabs={TABS} activeKey="punch" onChange={handleTabChange}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.place}>
          <Clock />
          <AppText style={styles.address}>
            {place?.formattedAddress || (isLost ? '定位失败，请重试' : '正在定位中....')}
          </AppText>
          <View style={styles.links}>
            {place?.formattedAddress && <TextButton title="查看地理位置" onPress={openMap} />}
            {retry && <TextButton title="重试" onPress={retry} />}
          </View>
        </View>
        <PunchButton
          title={mode.label}
          isIn={isSameId(mode.punchTypeId, IN.punchTypeId)}
          isEnabled={mode.isOutside || isNormal}
          abnormalReason={abnormalReason}
          onPress={send}
        />
        <View style={styles.links}>
          {mode.links.map((link) =>
            link === 'leave' ? (
              <TextButton
                key={link}
                title="请假"
                onPress={() => navigation.navigate('TimeAskPrivateLeaveApply')}
              />
            ) : (
              <TextButton key={link} title={MODES[link].title} onPress={() => setPunchState(link)} />
            ),
          )}
        </View>
      </ScrollView>
    </BottomTabs>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', padding: space(6), gap: space(6) },
  place: { alignItems: 'center', gap: space(2) },
  address: { textAlign: 'center', color: color.label },
  links: { flexDirection: 'row', justifyContent: 'center', gap: space(8) },
});
