import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Pos as Position } from '@vorund/korvo-hr-model/lib/records/pos';
import type { OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { IconOrgFill, IconPos } from '../../../components/icons';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { useWhenCurrent } from '../../../components/list/OpensForms';
import { Divider, ListFooter } from '../../../components/Spacers';
import { isSameId } from '../../../helpers/idString';
import { readList, readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { AddButton } from '../../../shared/records/RecordHeader';

type Props = ScreenProps<'Pos'>;

interface Unit {
  id?: Id;
  name?: string;
  below: OrgTreeUnit[];
  positions: Position[];
}

/** One unit's positions, and the way to those of the units below it. It begins with the topmost. */
export default function Pos(props: Props) {
  const { orgId, orgName } = props.route.params ?? {};
  useHeader({ title: orgName });

  async function load(): Promise<Unit | undefined> {
    const kept: OrgTree | null = orgId === undefined ? null : getState().orgtree.tree;
    const [tree, all] = await Promise.all([kept ?? readRecord(hr.orgtreePrimary()), readList(hr.posList())]);
    if (!tree || !all) return;
    const units = listOf(tree.nodes);
    const isMeant = ({ objectId, depth }: OrgTreeUnit) =>
      orgId === undefined ? depth === 1 : isSameId(objectId, orgId);
    const { objectId: id, objectName: name } = units.find(isMeant) ?? {};
    return {
      id,
      name,
      below: units.filter(({ parentObjectId }) => id != null && isSameId(parentObjectId, id)),
      positions: all.filter((position) => id != null && isSameId(position.orgId, id)),
    };
  }

  return <Loaded load={load}>{(unit) => <Positions {...props} unit={unit} />}</Loaded>;
}

function Positions({ navigation, unit: { id, name, below, positions } }: Props & { unit: Unit }) {
  useHeader({
    title: name,
    right: useWhenCurrent(
      <AddButton
        what="岗位"
        onPress={() =>
          navigation.navigate('PosEdit', { actionType: 'ADD', record: { orgId: id, orgName: name } })
        }
      />,
    ),
  });
  if (below.length + positions.length === 0)
    return <EmptyList onAdd={() => navigation.navigate('PosEdit', { actionType: 'ADD' })} />;
  const rows = [
    ...below.map(({ objectId: orgId, objectName: orgName }) => ({
      key: `unit ${orgId}`,
      title: orgName,
      Icon: IconOrgFill,
      open: () => navigation.push('Pos', { orgId, orgName }),
    })),
    ...positions.map(({ posId, name }) => ({
      key: `position ${posId}`,
      title: name,
      Icon: IconPos,
      open: () => navigation.navigate('PosDetail', { posId }),
    })),
  ];
  return (
    <LongList
      data={rows}
      renderItem={({ item: { title, Icon, open }, index }) => (
        <>
          {(index === 0 || index === below.length) && <Divider />}
          <MenuRow icon={<Icon width={30} />} title={title} onPress={open} />
        </>
      )}
      ListFooterComponent={ListFooter}
    />
  );
}
