import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import {
  elementCanEditPipe,
  elementVarCanEdit,
  entryOf,
  isPayValueVar,
} from '@vorund/korvo-payroll-model/lib/elementRules';
import { visibleVariables } from '@vorund/korvo-payroll-model/lib/layout';
import type { Column, ElementVariable, Pipe } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { askToDelete } from '../../../components/ask';
import { BoolItem } from '../../../components/form/BoolItem';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { FormRow } from '../../../components/form/FormRow';
import { flagOf, isOn } from '../../../components/form/flags';
import { SaveButton } from '../../../components/form/SaveButton';
import { IconRight } from '../../../components/icons';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { OpensForms } from '../../../components/list/OpensForms';
import { Divider, ListFooter } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { showFailure } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { elementAudit } from './audit';
import { readPipes } from './readPipes';

type Props = ScreenProps<'PaySheetCol'>;

const SWITCHES = [
  ['recurring', '从上期复制'],
  ['entryDisabled', '禁止录入'],
] as const;

/** One column of a pay sheet: its formula, its name, and how its values come in. */
export default function PaySheetCol(props: Props) {
  const { element, elementCol, paySheetId } = props.route.params;
  const { elementId } = element;
  useHeader({ title: elementCol.title });

  async function load() {
    const variables = await readList<ElementVariable>({
      action: payroll.elementVarsGet({ elementId }),
      audit: elementAudit(1, '元素项目获取', `元素项目获取elementId: ${elementId}`),
    });
    const pipes = variables && (await readPipes(elementId));
    const variable = variables?.find(({ id }) => isSameId(id, elementCol.id));
    return (
      pipes && {
        column: variable && { ...elementCol, ...variable },
        pipe: pipes.find((pipe) => isSameId(pipe.paySheetId, paySheetId)),
        // The list behind this screen may not know a new name yet.
        siblings: visibleVariables({ columns: variables }).map(
          ({ name, nameConcept }): Column => ({ name, key: name, title: nameConcept }),
        ),
      }
    );
  }
  return (
    <Loaded load={load}>
      {({ column, ...loaded }) =>
        column ? (
          // A switch sends the whole column, and so its name.
          <OpensForms style={{ flex: 1 }}>
            <Settings {...props} {...loaded} column={column} />
          </OpensForms>
        ) : (
          <EmptyList text="该项目已删除" />
        )
      }
    </Loaded>
  );
}

interface Shown extends Props {
  column: Column;
  pipe?: Pipe;
  /** All columns of the element. */
  siblings: Column[];
}

function Settings({ navigation, route, column: kept, pipe, siblings }: Shown) {
  const { element, readOnly, paySheetPeriodId } = route.params;
  // What a switch was just set to, while the service is told.
  const [changes, setChanges] = useState<Partial<Column>>({});
  const column = { ...kept, ...changes };
  const { id: colId, nameConcept } = column;
  const send = useSendAndLeave();
  useHeader({ title: nameConcept });

  const mayEditFormula = !readOnly && elementCanEditPipe(element);
  const mayEdit = !readOnly && elementVarCanEdit(element, column);
  const { right } = entryOf(pipe?.formulaText, element, column) ?? {};
  const formulaText = right ? `=${right}` : '';

  async function change(patch: Partial<Column>) {
    setChanges(patch);
    const answer = await perform({
      action: payroll.elementVarUpdate({
        elementVar: { ...column, ...patch, pipe: pipe ?? {}, formulaText },
      }),
      audit: elementAudit(3, '元素项目更新'),
      busy: '正在更新',
      done: '更新成功',
    });
    if (!answer) setChanges({});
  }

  const remove = () =>
    send({
      action: payroll.elementVarDelete({ colId }),
      audit: elementAudit(6, '元素项目删除', `元素项目删除colId: ${colId}`),
      busy: '正在删除',
      done: '删除成功',
      refused: () => showFailure('删除失败'),
    });

  return (
    <ScrollView>
      <Divider />
      <FormRow
        title="公式"
        stacked
        onPress={
          mayEditFormula
            ? () =>
                navigation.navigate('FormulaText', {
                  element: { ...element, children: siblings },
                  pipe,
                  elementId: element.elementId,
                  paySheetPeriodId,
                  formulaText,
                  elementNameConcept: nameConcept,
                  readOnly: false,
                })
            : undefined
        }
      >
        <View style={styles.formula}>
          <AppText style={styles.text}>{formulaText || '没有公式'}</AppText>
          {mayEditFormula && <IconRight />}
        </View>
      </FormRow>
      <FormFieldRow
        title="项目名称："
        value={nameConcept}
        align="right"
        onPress={
          mayEdit && !isPayValueVar(column)
            ? () =>
                navigation.navigate('NameConcept', {
                  elementCol: column,
                  element,
                  value: nameConcept,
                  readOnly: false,
                })
            : undefined
        }
      />
      <FormFieldRow title="格式：" value={column.datatypeNameConcept ?? ''} align="right" />
      {SWITCHES.map(([field, title]) =>
        mayEdit ? (
          <BoolItem
            key={field}
            title={title}
            align="right"
            value={flagOf(column[field])}
            onChange={(value) => change({ [field]: value })}
          />
        ) : (
          <FormFieldRow key={field} title={title} align="right" value={isOn(column[field]) ? '是' : '否'} />
        ),
      )}
      {mayEdit && (
        <SaveButton title="删除项目" kind="danger" onPress={() => askToDelete(nameConcept, remove)} />
      )}
      <ListFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  formula: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  text: { flex: 1, color: color.label },
});
