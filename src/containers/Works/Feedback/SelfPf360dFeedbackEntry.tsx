import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { isSame } from '@vorund/korvo-util';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { besideKeyboard } from '../../../components/besideKeyboard';
import { LongTextRow } from '../../../components/form/LongTextRow';
import { OptionSelectRow } from '../../../components/form/OptionSelectRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { KeyboardAwareContainer } from '../../../components/KeyboardAwareContainer';
import { Loaded } from '../../../components/list/Loaded';
import { Divider, ListFooter } from '../../../components/Spacers';
import { color } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { average, evaluated, handleInitTableData, percentOf, type Scores, totalText } from './feedbackScores';
import { readGivenScores } from './readGivenScores';

type Props = ScreenProps<'SelfPf360dFeedbackEntry'>;

/** The scores of one colleague, given for the first time or once more. */
export default function SelfPf360dFeedbackEntry(props: Props) {
  const { mission, evaluateLineId, isAdd } = props.route.params;
  useHeader({ title: mission.head.name });

  if (isAdd) {
    return <Entry {...props} given={{ rows: handleInitTableData(mission, evaluateLineId), sumPoints: 0 }} />;
  }
  return (
    <Loaded load={() => readGivenScores(props.route.params)}>
      {(given) => <Entry {...props} given={given} />}
    </Loaded>
  );
}

function Entry({ route, given }: Props & { given: Scores }) {
  const { mission, evaluateLineId } = route.params;
  const { fullName, comment: givenComment } = evaluated(mission, evaluateLineId);
  const [{ rows, sumPoints }, setScores] = useState(given);
  const [comment, setComment] = useState(givenComment);

  function score(place: number, points: number) {
    const changed = rows.map((row, index) => (index === place ? { ...row, points } : row));
    setScores({ rows: changed, sumPoints: average(changed) });
  }

  const isEdited = !isSame([rows, comment], [given.rows, givenComment]);
  const send = useSendAndLeave({ form: { isEdited } });
  const submit = () =>
    send({
      action: hr.pf360dSubmit({ evaluateLineId, comment, feedbacks: rows }),
      busy: '正在提交...',
      done: '提交成功！',
    });

  return (
    <KeyboardAwareContainer>
      <ScrollView {...besideKeyboard}>
        <Divider />
        <ReadonlyFieldRow title="被考评人：" value={fullName ?? ''} />
        <Divider />
        {rows.map((row, index) => (
          <OptionSelectRow
            key={row.indexId}
            title={row.indexName}
            renderTitle={() => (
              <AppText style={styles.criterion}>
                {row.indexName}({percentOf(row)}):
              </AppText>
            )}
            align="right"
            value={row.points}
            options={pointsUpTo(Number(row.fullMarksPoint ?? 0))}
            onChange={(points) => score(index, points)}
          />
        ))}
        <ReadonlyFieldRow title="分数加权合计:" value={totalText(sumPoints)} />
        <Divider />
        <LongTextRow title="评语：" value={comment} onChange={(text) => setComment(text ?? '')} />
        <ListFooter />
      </ScrollView>
      <BottomBar>
        <Button title="提交" onPress={submit} style={{ flex: 1 }} />
      </BottomBar>
    </KeyboardAwareContainer>
  );
}

/** The best first. */
const pointsUpTo = (fullMarks: number) =>
  Array.from({ length: fullMarks + 1 }, (_, lost) => fullMarks - lost).map((points) => ({
    label: String(points),
    value: points,
  }));

const styles = StyleSheet.create({
  criterion: { flexShrink: 1, color: color.label },
});
