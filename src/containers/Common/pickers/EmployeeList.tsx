import type { EmployeeNode, EmployeeTree, UnitNode } from '@vorund/korvo-hr-model/lib/records/tree';
import { type ReactElement, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconOrgFill, IconOrgTreeFill, IconRight } from '../../../components/icons';
import { letterScale } from '../../../components/letterScale';
import { CHOICE_ROW_HEIGHT, ChoiceRow } from '../../../components/list/ChoiceRow';
import { color, space } from '../../../components/theme';
import type { Match } from '../../../helpers/useReadings';
import { RowList } from '../../../shared/pickers/RowList';
import { type EmployeeListRow, employeeRows, employeesOf, type SectionsOf } from './employeeRows';

interface Shown {
  nodes: EmployeeTree['nodes'];
  /** Nothing at the top of the company. */
  unit?: UnitNode;
  text: string;
  match: Match;
  sectionsOf: SectionsOf;
}

interface Props extends Shown {
  /** Changes when rows that stay the same are to look different. */
  marks: unknown;
  renderEmployee(node: EmployeeNode): ReactElement;
  onOpen(unit: UnitNode): void;
}

const LETTER_HEIGHT = 32 * letterScale;
const heightOf = (row: EmployeeListRow) => (typeof row === 'string' ? LETTER_HEIGHT : CHOICE_ROW_HEIGHT);

/** Knows how high each row is, so it draws only what is seen, wherever the finger throws it. */
export function EmployeeList({ marks, renderEmployee, onOpen, ...shown }: Props) {
  const rows = useRows(shown);
  const offsets = useMemo(() => {
    let end = 0;
    return rows.map((row) => {
      const offset = end;
      end += heightOf(row);
      return offset;
    });
  }, [rows]);

  function renderRow(row: EmployeeListRow) {
    if (typeof row === 'string') return <Letter letter={row} />;
    return row.type === 'org' ? <Unit unit={row} onPress={() => onOpen(row)} /> : renderEmployee(row);
  }

  return (
    <RowList
      // What is found, and each unit, is read from its beginning.
      key={shown.text || shown.unit?.id}
      data={rows}
      extraData={marks}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderRow(item)}
      getItemLayout={(_, index) => ({ index, offset: offsets[index], length: heightOf(rows[index]) })}
      ListHeaderComponent={null}
    />
  );
}

function useRows({ nodes, unit, text, match, sectionsOf }: Shown): EmployeeListRow[] {
  const rows = useMemo(() => employeeRows(nodes, unit, sectionsOf), [nodes, unit, sectionsOf]);
  const find = useMemo(() => match(employeesOf(nodes), ({ fullname }) => fullname), [nodes, match]);
  return useMemo(() => (text ? find(text) : rows), [text, find, rows]);
}

const Letter = ({ letter }: { letter: string }) => (
  <AppText accessibilityRole="header" style={styles.letter}>
    {letter}
  </AppText>
);

interface UnitProps {
  unit: UnitNode;
  onPress(): void;
}

/** The company itself goes by the name of the whole structure. */
const Unit = ({ unit, onPress }: UnitProps) => (
  <ChoiceRow
    label={unit.parentId ? unit.name : '组织架构'}
    icon={unit.parentId ? <IconOrgFill /> : <IconOrgTreeFill />}
    mark={<IconRight />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  letter: { height: LETTER_HEIGHT, paddingTop: space(2), paddingHorizontal: space(4), color: color.label },
});
