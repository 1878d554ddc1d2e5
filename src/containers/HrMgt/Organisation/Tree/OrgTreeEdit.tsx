import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { LostOrg, OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { isSame } from '@vorund/korvo-util';
import { useCallback, useId, useRef, useState } from 'react';
import { HeaderTextButton } from '../../../../components/HeaderButtons';
import { Loaded } from '../../../../components/list/Loaded';
import { ListFooter } from '../../../../components/Spacers';
import { idString, isSameId } from '../../../../helpers/idString';
import { perform } from '../../../../helpers/perform';
import { readList, readRecord } from '../../../../helpers/read';
import type { ScreenProps } from '../../../../navigation/routes';
import { useHeader } from '../../../../navigation/useHeader';
import { useLeave } from '../../../../navigation/useLeave';
import { Outline } from './Outline';
import { whyNotBelow, whyNotRemoved, withLostUnits } from './structure';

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

  const keep = useCallback((changed: OrgTreeUnit[]) => {
    newest.current = changed;
    setUnits(changed);
  }, []);

  const open = useCallback(
    (unit: OrgTreeUnit) => {
      const isMeant = ({ objectId }: OrgTreeUnit) => objectId === unit.objectId;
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

  function save() {
    const nodes = newest.current;
    const action =
      route.params.actionType === 'CHANGE'
        ? hr.orgtreeChange({ tree: { ...tree, nodes, dateFrom: null, dateTo: null } })
        : hr.orgtreeUpdate({ tree: { ...tree, nodes } });
    return perform({ busy: '正在保存', action, arrived }, screen);
  }
  async function arrived() {
    const now = await readRecord(hr.orgtreePrimary());
    return now && `架构现在是 Ver.${now.verNo}，正在编辑的是 Ver.${tree.verNo}。`;
  }
  // A unit may have been moved back to where it was.
  const question = isSame(units, first)
    ? undefined
    : { title: '是否保存？', message: '不保存将丢失对架构的调整' };
  const { saveAndLeave } = useLeave({ question, save });
  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });

  return <Outline units={units} added={added} onPress={open} footer={<ListFooter />} />;
}
