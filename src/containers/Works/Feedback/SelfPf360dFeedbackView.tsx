import { ScrollView } from 'react-native';
import { LongTextRow } from '../../../components/form/LongTextRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { Loaded } from '../../../components/list/Loaded';
import { Divider, ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { evaluated, percentOf, totalText } from './feedbackScores';
import { readGivenScores } from './readGivenScores';

/** The scores of one colleague in a mission that has been closed. */
export default function SelfPf360dFeedbackView({ route }: ScreenProps<'SelfPf360dFeedbackView'>) {
  const { mission, evaluateLineId } = route.params;
  const { fullName, comment } = evaluated(mission, evaluateLineId);
  useHeader({ title: mission.head.name });

  return (
    <Loaded load={() => readGivenScores(route.params)}>
      {({ rows, sumPoints }) => (
        <ScrollView>
          <Divider />
          <ReadonlyFieldRow title="被考评人：" value={fullName ?? ''} />
          <Divider />
          {rows.map((row) => (
            <ReadonlyFieldRow
              key={row.indexId}
              title={`${row.indexName}（${percentOf(row)}）:`}
              value={row.points}
            />
          ))}
          <ReadonlyFieldRow title="分数加权合计:" value={totalText(sumPoints)} />
          <Divider />
          <LongTextRow title="评语：" value={comment} editable={false} placeholder="" />
          <ListFooter />
        </ScrollView>
      )}
    </Loaded>
  );
}
