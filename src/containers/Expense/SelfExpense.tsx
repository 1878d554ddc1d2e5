import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { AppText } from '../../components/AppText';
import { WorkCard } from '../../components/list/WorkCard';
import { WorkList } from '../../components/list/WorkList';
import { getMoney } from '../../helpers/money';
import { readList } from '../../helpers/read';
import type { ScreenProps } from '../../navigation/routes';

/** The employee's own reports that are not yet submitted. */
export default function SelfExpense({ navigation }: ScreenProps<'SelfExpense'>) {
  return (
    <WorkList
      load={() => readList(exp.myExpReportDraftListGet())}
      idOf={({ head }) => head?.id}
      renderItem={({ head }) => (
        <WorkCard
          title={head?.purpose}
          time=""
          summary={head?.description}
          onPress={() =>
            navigation.navigate('SelfExpReportDraftModify', {
              reportId: head?.id,
            })
          }
        >
          <AppText>￥{getMoney(head?.grossAmount)}</AppText>
        </WorkCard>
      )}
    />
  );
}
