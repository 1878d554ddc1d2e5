import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { OrgTree as Tree } from '@vorund/korvo-hr-model/lib/records/tree';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../../../../components/AppText';
import { askBefore, offer } from '../../../../components/ask';
import { Loaded } from '../../../../components/list/Loaded';
import { useWhenCurrent } from '../../../../components/list/OpensForms';
import { color, space, type } from '../../../../components/theme';
import { perform } from '../../../../helpers/perform';
import { readRecord } from '../../../../helpers/read';
import { listOf } from '../../../../helpers/records';
import type { ScreenProps } from '../../../../navigation/routes';
import { useHeader } from '../../../../navigation/useHeader';
import { MoreButton } from '../../../../shared/records/RecordHeader';
import { Outline } from './Outline';

type Props = ScreenProps<'OrgTree'>;

/** Which unit stands below which. */
export default function OrgTree(props: Props) {
  return (
    <Loaded load={() => readRecord(hr.orgtreePrimary())}>
      {(tree, again) => <Structure {...props} tree={tree} again={again} />}
    </Loaded>
  );
}

function Structure({ navigation, tree, again }: Props & { tree: Tree; again(): Promise<void> }) {
  const { treeId, verNo, nodes } = tree;
  const units = useMemo(() => listOf(nodes), [nodes]);
  const changeBack = () => void perform({ busy: '正在保存', action: hr.orgtreeChangeBack({ treeId }) });
  const menu = () =>
    offer(
      { text: '编辑', does: () => navigation.navigate('OrgTreeEdit', { actionType: 'EDIT' }) },
      { text: '变更', does: () => navigation.navigate('OrgTreeEdit', { actionType: 'CHANGE' }) },
      { text: '变更撤销', isDanger: true, does: () => askBefore('撤销', '最近一次变更', changeBack) },
    );
  useHeader({ right: useWhenCurrent(<MoreButton onPress={menu} />) });
  return (
    <Outline units={units} again={again} footer={<AppText style={styles.version}>Ver.{verNo}</AppText>} />
  );
}

const styles = StyleSheet.create({
  version: { padding: space(4), textAlign: 'right', fontSize: type.small, color: color.label },
});
