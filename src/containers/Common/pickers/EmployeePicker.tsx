import type { UnitNode } from '@vorund/korvo-hr-model/lib/records/tree';
import { type ComponentType, useState } from 'react';
import { Loaded } from '../../../components/list/Loaded';
import { SearchField } from '../../../components/list/SearchField';
import { useReadings } from '../../../helpers/useReadings';
import type { PickerParams } from '../../../navigation/params/pickers';
import { EmployeeList } from './EmployeeList';
import type { EmployeeRowProps } from './EmployeeRow';
import type { SectionsOf } from './employeeRows';
import { LevelHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';
import { SelectionBar } from './SelectionBar';
import { useEmployeeChoice } from './useEmployeeChoice';

interface Props {
  params: PickerParams['EmployeeSelectModal'];
  goBack(): void;
  sectionsOf: SectionsOf;
  Row: ComponentType<EmployeeRowProps>;
  /** Before the names of the chosen. */
  caption?: string;
  canClear?: boolean;
}

/** Finds people in the units of the company, or by their names. */
export function EmployeePicker({ params, goBack, sectionsOf, Row, caption = '', canClear }: Props) {
  const { load, chosen, canConfirm, isChosen, toggle, clear } = useEmployeeChoice(params);
  const [path, setPath] = useState<UnitNode[]>([]);
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();
  const { multiple = false } = params;
  const unit = path.at(-1);

  function done() {
    goBack();
    if (params.multiple) params.onDone?.(chosen);
    else params.onDone?.(chosen[0] ?? {});
  }

  return (
    <PickerScreen>
      <LevelHeader
        title={unit?.name || '选择员工'}
        onPressBack={unit && (() => setPath(path.slice(0, -1)))}
        onPressClose={goBack}
        onPressClear={canClear && multiple && chosen.length > 0 ? clear : undefined}
      />
      <SearchField value={text} onChange={setText} onFocus={loadReadings} />
      <Loaded load={load}>
        {({ nodes, nameOf }) => (
          <>
            <EmployeeList
              {...{ nodes, unit, text, match, sectionsOf }}
              marks={chosen}
              onOpen={(opened) => setPath([...path, opened])}
              renderEmployee={({ data }) => (
                <Row
                  employee={data}
                  name={nameOf(data)}
                  isChosen={isChosen(data)}
                  multiple={multiple}
                  onPress={toggle}
                />
              )}
            />
            <SelectionBar
              text={caption + chosen.map(nameOf).join(', ')}
              title={multiple ? `确定 (${chosen.length})` : '确定'}
              disabled={!canConfirm}
              onPress={done}
            />
          </>
        )}
      </Loaded>
    </PickerScreen>
  );
}
