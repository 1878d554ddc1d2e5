import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { useMemo, useState } from 'react';
import { IconCheckboxSelected, IconCheckboxUnselected, IconOrgFill } from '../../../components/icons';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { Loaded } from '../../../components/list/Loaded';
import type { LongListProps } from '../../../components/list/LongList';
import { isSameId } from '../../../helpers/idString';
import { readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import type { OrgChoice, PickerParams } from '../../../navigation/params/pickers';
import type { ScreenProps } from '../../../navigation/routes';
import { type OrgRow, orgRows } from '../../../shared/organisation/orgRows';
import { useUnitSearch } from '../../../shared/organisation/useUnitSearch';
import { RowList } from '../../../shared/pickers/RowList';
import { ModalHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';
import { SelectionBar } from './SelectionBar';

const INDENT = 24;

function chosenAtFirst({ multiple, value }: PickerParams['OrgSelectModal']): OrgChoice[] {
  const held = multiple && !Array.isArray(value) ? [] : [value ?? []].flat();
  return held as OrgChoice[];
}

export default function OrgSelectModal({ navigation, route: { params } }: ScreenProps<'OrgSelectModal'>) {
  const [chosen, setChosen] = useState(() => chosenAtFirst(params));
  const [hadChoice] = useState(chosen.length > 0);
  // What was chosen before can be taken back.
  const canConfirm = chosen.length > 0 || hadChoice;
  const isChosen = ({ unit }: OrgRow) => chosen.some(({ orgId }) => isSameId(orgId, unit.objectId));

  async function load() {
    const tree = (await readRecord(hr.orgtreePrimary())) ?? getState().orgtree.tree;
    return tree && listOf(tree.nodes);
  }

  function toggle(row: OrgRow) {
    const { objectId: orgId, objectName: name } = row.unit;
    const others = params.multiple ? chosen.filter((org) => !isSameId(org.orgId, orgId)) : [];
    setChosen(isChosen(row) ? others : [...others, { orgId, name }]);
  }

  /** This picker alone tells its choice before it goes back: callers rely on it. */
  function done() {
    if (params.multiple)
      params.onDone?.(
        chosen.map(({ orgId }) => orgId),
        chosen,
      );
    else params.onDone?.(chosen[0]?.orgId, chosen[0]);
    navigation.goBack();
  }

  return (
    <PickerScreen>
      <ModalHeader
        title="选择部门"
        doneButtonVisible={!params.multiple && canConfirm}
        onPressClose={navigation.goBack}
        onPressDone={done}
      />
      <Loaded load={load}>
        {(units: OrgTreeUnit[]) => (
          <Units
            units={units}
            isChosen={isChosen}
            extraData={chosen}
            renderItem={({ item }) => (
              <ChoiceRow
                label={item.unit.objectName}
                isChosen={isChosen(item)}
                icon={<IconOrgFill width={20} style={{ marginLeft: item.level * INDENT }} />}
                mark={isChosen(item) ? <IconCheckboxSelected /> : <IconCheckboxUnselected />}
                onPress={() => toggle(item)}
              />
            )}
          />
        )}
      </Loaded>
      {params.multiple && (
        <SelectionBar
          text={chosen.map(({ name }) => name).join(', ')}
          title={`确定(${chosen.length})`}
          disabled={!canConfirm}
          onPress={done}
        />
      )}
    </PickerScreen>
  );
}

interface UnitsProps extends Pick<LongListProps<OrgRow>, 'extraData' | 'renderItem'> {
  units: OrgTreeUnit[];
  isChosen(row: OrgRow): boolean;
}

function Units({ units, isChosen, ...props }: UnitsProps) {
  const { field, found, searched } = useUnitSearch(units);
  const rows = useMemo(() => orgRows(found), [found]);
  return (
    <>
      {field}
      <RowList
        key={searched}
        data={rows}
        opensAt={searched ? 0 : rows.findIndex(isChosen)}
        keyExtractor={({ unit }) => String(unit.objectId)}
        {...props}
      />
    </>
  );
}
