import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { LostOrg, OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { isSame } from '@vorund/korvo-util';
import { useCallback, useId, useRef, useState } from 'react';
import { HeaderTextButton } from '../../../../components/HeaderButtons';
import { Loaded } from '../../../../components/list/Loaded';
import { ListFooter } from '../../../../components/Spacers';
import { showHint } from '../../../../components/toast';
import { useOnePress } from '../../../../components/useOnePress';
import { idString, isSameId } from '../../../../helpers/idString';
import { perform } from '../../../../helpers/perform';
import { readList, readRecord } from '../../../../helpers/read';
import { listOf } from '../../../../helpers/records';
import { noteScreen } from '../../../../navigation/navigation';
import type { ScreenProps } from '../../../../navigation/routes';
import { useHeader } from '../../../../navigation/useHeader';
import { useLeave } from '../../../../navigation/useLeave';
import { Outline } from './Outline';
import { ontoNewest, whyNotBelow, whyNotRemoved, whyNotWhole, withLostUnits } from './structure';

type Props = ScreenProps<'OrgTreeEdit'>;

interface Stored {
  tree: OrgTree;
  lost: LostOrg[];
}

async function load(): Promise<Stored | undefined> {
  const tree = await readRecord(hr.orgtreePrimary());
  const lost = tree && (await readList(hr.orgtreeLostOrgListGet({ verId: tree.id })));
  return lost && { tree, lost };
}

/** Moves units about in a copy of the tree, which is stored as a whole. Without a copy nothing can be saved. */
export default function OrgTreeEdit(props: Props) {
  useHeader({ title: props.route.params.actionType === 'CHANGE' ? '变更部门架构' : '编辑部门架构' });
  return <Loaded load={load}>{(stored) => <Editor {...props} stored={stored} />}</Loaded>;
}

function Editor({ navigation, route, stored }: Props & { stored: Stored }) {
  // The one that was opened, whatever is read meanwhile.
  const [{ tree, lost }] = useState(stored);
  const [first] = useState(() => withLostUnits(tree, lost));
  const [units, setUnits] = useState(first);
  const [added] = useState(() => new Set(lost.map(({ orgId }) => idString(orgId))));
  const newest = useRef(units);
  const screen = useId();
  const inOnePress = useOnePress<unknown>();

  const keep = useCallback((changed: OrgTreeUnit[]) => {
    newest.current = changed;
    setUnits(changed);
  }, []);

  const open = useCallback(
    (unit: OrgTreeUnit) => {
      const isMeant = ({ objectId }: OrgTreeUnit) => isSameId(objectId, unit.objectId);
      navigation.navigate('OrgTreeNodeEdit', {
        orgNode: unit,
        parentOrgNode: newest.current.find(({ objectId }) => isSameId(objectId, unit.parentObjectId)),
        onChange({ parentOrgId }) {
          const fault = whyNotBelow(newest.current, unit, parentOrgId);
          if (fault) return fault;
          keep(newest.current.map((one) => (isMeant(one) ? { ...one, parentObjectId: parentOrgId } : one)));
        },
        onDelete() {
          const fault = whyNotRemoved(newest.current, unit);
          if (fault) return fault;
          keep(newest.current.filter((one) => !isMeant(one)));
        },
      });
    },
    [navigation, keep],
  );

  async function send() {
    const isStillHere = noteScreen();
    // The service takes a tree whole, also what somebody else has moved since it was opened.
    const now = await readRecord({ action: hr.orgtreePrimary(), busy: '正在保存' });
    if (!now || !isStillHere()) return;
    const stored = listOf(now.nodes);
    const nodes = ontoNewest(stored, listOf(tree.nodes), newest.current);
    const fault = whyNotWhole(stored, nodes);
    if (fault) return showHint(`架构已被他人调整：${fault}`);
    const action =
      route.params.actionType === 'CHANGE'
        ? hr.orgtreeChange({ tree: { ...now, nodes, dateFrom: null, dateTo: null } })
        : hr.orgtreeUpdate({ tree: { ...now, nodes } });
    return perform({ busy: '正在保存', action, arrived, isStillHere }, screen);
  }
  async function arrived() {
    const now = await readRecord(hr.orgtreePrimary());
    return now && `架构现在是 Ver.${now.verNo}，正在编辑的是 Ver.${tree.verNo}。`;
  }
  // A unit may have been moved back to where it was.
  const question = isSame(units, first)
    ? undefined
    : { title: '是否保存？', message: '不保存将丢失对架构的调整' };
  const { saveAndLeave } = useLeave({ question, save: () => inOnePress(send) });
  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });

  return <Outline units={units} added={added} onPress={open} footer={<ListFooter />} />;
}
