import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { isPayValueVar } from '@vorund/korvo-payroll-model/lib/elementRules';
import { mergeFormula } from '@vorund/korvo-payroll-model/lib/formula';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { besideKeyboard } from '../../../components/besideKeyboard';
import { LongTextRow } from '../../../components/form/LongTextRow';
import { SaveButton } from '../../../components/form/SaveButton';
import { keepsFocus } from '../../../components/keepsFocus';
import { Divider, ListFooter } from '../../../components/Spacers';
import { space } from '../../../components/theme';
import { showFailure } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { noteScreen } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useLeave } from '../../../navigation/useLeave';
import { elementAudit } from './audit';
import { formulaFault } from './formulaFault';
import { readPipes } from './readPipes';

const QUESTION = { title: '是否保存公式？', message: '不保存公式将丢失编辑内容' };

/** A formula goes on after a sign; after anything else a column is added to it. */
function withColumn(text: string, title?: string) {
  if (!text.trim()) return `=[${title}]`;
  return `${text}${/[=+\-*/(,<>]\s*$/.test(text) ? '' : '+'}[${title}]`;
}

/** What computes a column. */
export default function FormulaText({ route }: ScreenProps<'FormulaText'>) {
  const { element, elementId, pipe, elementNameConcept, formulaText = '', readOnly } = route.params;
  const [text, setText] = useState(formulaText);
  const isEdited = text !== formulaText;

  async function save() {
    if (!isEdited) return true;
    // An equals sign alone leaves no formula, as an emptied text does.
    const formula = text.trim().replace(/^=$/, '');
    const fault = formula && formulaFault(formula);
    if (fault) return showFailure(fault);
    if (!pipe?.id) return showFailure('此薪酬表没有该核算单元的公式，无法保存');
    // The formulas of all columns are one text, and a colleague may have changed the others since.
    const isStillHere = noteScreen();
    const pipes = await readPipes(elementId, '正在保存');
    if (!pipes || !isStillHere()) return;
    const now = pipes.find(({ id }) => isSameId(id, pipe.id)) ?? pipe;
    const merged = mergeFormula(now.formulaText ?? '', `[${elementNameConcept}]${formula}`, element.name);
    return perform({
      action: payroll.elementPipeFormulaUpdate({ pipeId: pipe.id, formulaText: merged }),
      audit: elementAudit(3, '编辑公式', `编辑pipeId ${pipe.id} 管道公式 formulaText ${merged}`),
      busy: '正在保存',
    });
  }

  const { saveAndLeave } = useLeave({ question: isEdited ? QUESTION : undefined, save });

  const columns = (element.children ?? []).filter((column) => !isPayValueVar(column));
  return (
    <ScrollView {...besideKeyboard}>
      <Divider />
      <LongTextRow
        title={elementNameConcept}
        placeholder="输入公式"
        value={text}
        editable={!readOnly}
        onChange={(typed) => setText(typed ?? '')}
      />
      {!readOnly && (
        <>
          {pipe?.id && (
            <View {...keepsFocus} style={styles.columns}>
              {columns.map(({ title = '', key }) => (
                <Button
                  key={key}
                  kind="plain"
                  title={title}
                  onPress={() => setText((now) => withColumn(now, title))}
                  style={styles.column}
                />
              ))}
            </View>
          )}
          <SaveButton title="保存" onPress={saveAndLeave} />
        </>
      )}
      <ListFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: space(2), padding: space(4), paddingBottom: 0 },
  column: { minWidth: '30%', maxWidth: '100%' },
});
