import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ChosenRow } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { partRows } from '../../../components/form/partRows';
import { fromCode } from '../../../navigation/fromDictionary';
import { fromUnits } from '../../../navigation/fromUnits';
import { cellOf, columnsFor, showsAttribution } from './attribution';
import { attributionIcon } from './attributionIcons';
import type { Attribution } from './useAttribution';

type Cells = Partial<Record<string, ChosenRow | null>>;

/** The form has a row for each column and learns what was changed; what stands in them is held by `useAttribution`. */
export interface AttributionFields {
  cells?: Cells;
  followsReport?: number;
}

/** How a column is filled: from the company's units, or from its codes. */
function choiceIn({ datatypeName, tableName = '', nameConcept = '' }: PropertyColumn, isRequired: boolean) {
  if (datatypeName === 'org') return { title: '部门', missing: '请选择部门', pick: fromUnits };
  return {
    title: nameConcept,
    missing: `请选择${nameConcept}代码`,
    pick: fromCode(tableName, `请选择${nameConcept}`, !isRequired),
  };
}

/** What an expense belongs to, as rows of the form that it stands in. */
export function attributionRows(attribution: Attribution): FormTable<AttributionFields> {
  const { columns, role, cells, follows, canFollow, isReadOnly, choose, follow } = attribution;
  if (!showsAttribution(columns, role)) return [];

  const cellRows = columnsFor(columns, role).map((column): FormTable<Cells>[number] => {
    const { colId, nameConcept, isRequired } = column;
    const { value, valueName } = cellOf(cells, colId) ?? {};
    const Icon = attributionIcon(colId);
    if (isReadOnly || column.isReadOnly) {
      return (
        <FormFieldRow key={colId} icon={<Icon width={20} />} title={nameConcept} value={valueName ?? ''} />
      );
    }
    const { missing, ...choice } = choiceIn(column, isRequired);
    return {
      ...choice,
      row: 'choice',
      field: colId,
      icon: <Icon width={20} />,
      required: isRequired && missing,
      value: value ? { id: value, name: valueName } : null,
      changes(chosen: ChosenRow | null) {
        void choose(colId, chosen);
        return { [colId]: chosen };
      },
    };
  });
  const isEmpty = isReadOnly && cells.length === 0;

  return [
    canFollow && <HeadingRow key="attribution" title="费用归属" />,
    canFollow && {
      row: 'flag',
      field: 'followsReport',
      title: '默认（跟随报销单）',
      titleWidth: 'auto',
      align: 'right',
      value: follows ? 1 : 0,
      disabled: isReadOnly,
      changes(follows) {
        follow(follows === 1);
        // What was chosen before doesn't count any more.
        return { followsReport: follows, cells: undefined };
      },
    },
    ...(follows
      ? []
      : isEmpty
        ? [<FormFieldRow key="none" titleWidth={0} value="报销单明细无属性" />]
        : partRows({ field: 'cells', values: {}, rows: cellRows, put: (changed) => changed })),
  ];
}
