import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { PressableCard } from '../../../components/list/PressableCard';
import { WorkList } from '../../../components/list/WorkList';
import { TitleTag } from '../../../components/TitleTag';
import { color, space, type } from '../../../components/theme';
import { getDate } from '../../../helpers/dates';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';

/** What a person has signed with the company. */
export default function SelfLaborContract({ navigation }: ScreenProps<'SelfLaborContract'>) {
  return (
    <WorkList
      load={() => readList(hr.myPersonLaborContractListGet())}
      idOf={({ id }) => id}
      renderItem={({ id, contractNo, dateSigned, invalidDate }) => (
        <PressableCard
          onPress={() => navigation.navigate('SelfLaborContractDetail', { contractId: id })}
          style={styles.card}
        >
          <View style={styles.texts}>
            <AppText style={styles.month}>{getDate(dateSigned, 'YYYY年M月签')}</AppText>
            <AppText style={styles.number}>合同编号：{contractNo}</AppText>
          </View>
          {invalidDate ? (
            <TitleTag title="失效" color={color.label} />
          ) : (
            <TitleTag title="生效" color={color.green} />
          )}
        </PressableCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space(3),
    marginTop: space(3),
    paddingVertical: space(3),
  },
  texts: { flex: 1, gap: space(1) },
  month: { fontWeight: '600' },
  number: { fontSize: type.small, color: color.label },
});
