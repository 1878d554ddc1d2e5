import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { LostOrg, OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { type Id, isSame } from '@vorund/korvo-util';
import { useCallback, useId, useMemo, useRef, useState } from 'react';
import { HeaderTextButton } from '../../../../components/HeaderButtons';
import { Loaded } from '../../../../components/list/Loaded';
import { ListFooter } from '../../../../components/Spacers';
import { idString, isSameId } from '../../../../helpers/idString';
import { perform } from '../../../../helpers/perform';
import { readList, readRecord } from '../../../../helpers/read';
import { listOf } from '../../../../helpers/records';
import type { ScreenProps } from '../../../../navigation/routes';
import { useHeader } from '../../../../navigation/useHeader';
import { useLeave } from '../../../../navigation/useLeave';
import { readThenSend } from '../../../../shared/records/readThenSend';
import { Outline } from './Outline';
import { type Moves, whyNotBelow, whyNotMoved, whyNotRemoved, withLostUnits, withMoves } from './structure';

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
  // What is read again while the editor is open is of no use to it.
  const [{ tree, lost }] = useState(stored);
  const [first] = useState(() => withLostUnits(tree, lost));
  const [added] = useState(() => new Set(lost.map(({ orgId }) => idString(orgId))));
  const [moves, setMoves] = useState<Moves>(new Map());
  const units = useMemo(() => withMoves(first, moves), [first, moves]);
  // The screen of one unit stays open while it is moved.
  const newest = useRef(units);
  newest.current = units;
  const screen = useId();

  const open = useCallback(
    (unit: OrgTreeUnit) => {
      const begun = first.find(({ objectId }) => isSameId(objectId, unit.objectId));
      const move = (parentId: Id | null) =>
        setMoves((now) => {
          const next = new Map(now).set(idString(unit.objectId), parentId);
          // Back where it was, it is no move: a colleague may have moved it meanwhile.
          if (isSameId(begun?.parentObjectId, parentId)) next.delete(idString(unit.objectId));
          return next;
        });
      navigation.navigate('OrgTreeNodeEdit', {
        orgNode: unit,
        parentOrgNode: newest.current.find(({ objectId }) => isSameId(objectId, unit.parentObjectId)),
        onChange({ parentOrgId }) {
          const fault = whyNotBelow(newest.current, unit, parentOrgId);
          if (!fault) move(parentOrgId);
          return fault;
        },
        onDelete() {
          const fault = whyNotRemoved(newest.current, unit);
          if (!fault) move(null);
          return fault;
        },
      });
    },
    [navigation, first],
  );

  async function save() {
    // Units that the tree had left out are taken up by saving, even if no other has been moved.
    if (isSame(units, listOf(tree.nodes))) return true;
    return readThenSend({
      busy: '正在保存',
      read: () => readRecord(hr.orgtreePrimary()),
      // The service takes a tree whole, also what a colleague has moved since it was opened.
      decide(now) {
        const nodes = withMoves(withLostUnits(now, lost), moves);
        const fault = whyNotMoved(nodes, moves);
        if (fault) return `架构已被他人调整：${fault}`;
        return route.params.actionType === 'CHANGE'
          ? hr.orgtreeChange({ tree: { ...now, nodes, dateFrom: null, dateTo: null } })
          : hr.orgtreeUpdate({ tree: { ...now, nodes } });
      },
      send: (performance) => perform({ ...performance, arrived }, screen),
    });
  }
  async function arrived() {
    const now = await readRecord(hr.orgtreePrimary());
    return now && `架构现在是 Ver.${now.verNo}，正在编辑的是 Ver.${tree.verNo}。`;
  }
  const question = moves.size > 0 ? { title: '是否保存？', message: '不保存将丢失对架构的调整' } : undefined;
  const { saveAndLeave } = useLeave({ question, save });
  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });

  return <Outline units={units} added={added} onPress={open} footer={<ListFooter />} />;
}
