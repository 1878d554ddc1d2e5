import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { useState } from 'react';
import { AppText } from '../../components/AppText';
import { getMoney } from '../../helpers/dateUtils';
import { read } from '../../helpers/read';
import type { ScreenProps } from '../../navigation/routes';
import { WorkCard } from '../Works/WorkCard';
import { WorkList } from '../Works/WorkList';

/** The employee's own reports that are not yet submitted. */
export default function SelfExpense({ navigation }: ScreenProps<'SelfExpense'>) {
  const [reading, setReading] = useState(0);
  return (
    <WorkList
      key={reading}
      load={() => read(exp.myExpReportDraftListGet())}
      idOf={({ head }) => head?.id}
      renderItem={({ head }) => (
        <WorkCard
          title={head?.purpose}
          time=""
          summary={head?.description}
          onPress={() =>
            navigation.navigate('SelfExpReportDraftModify', {
              reportId: head?.id,
              onDone: () => setReading((count) => count + 1),
            })
          }
        >
          <AppText>￥{getMoney(head?.grossAmount)}</AppText>
        </WorkCard>
      )}
    />
  );
}
