import { useState } from 'react';
import { ScrollView } from 'react-native';
import { PickerSelectRow } from '../../../../components/form/PickerSelectRow';
import { SaveButton } from '../../../../components/form/SaveButton';
import { Divider } from '../../../../components/Spacers';
import { showHint } from '../../../../components/toast';
import { fromUnits } from '../../../../navigation/fromUnits';
import type { ScreenProps } from '../../../../navigation/routes';
import { useHeader } from '../../../../navigation/useHeader';

/** Moves a unit below another, or takes it out of the tree. The tree's editor holds both until it is saved. */
export default function OrgTreeNodeEdit({ navigation, route }: ScreenProps<'OrgTreeNodeEdit'>) {
  const { orgNode, parentOrgNode, onChange, onDelete } = route.params;
  const [parent, setParent] = useState({
    id: parentOrgNode?.objectId ?? null,
    name: parentOrgNode?.objectName,
  });
  useHeader({ title: orgNode.objectName });

  async function move() {
    const chosen = await fromUnits(parent);
    if (chosen?.id == null) return;
    const fault = onChange({ parentOrgId: chosen.id });
    if (fault) showHint(fault);
    else setParent({ id: chosen.id, name: chosen.name ?? undefined });
  }

  function remove() {
    const fault = onDelete();
    if (fault) showHint(fault);
    else navigation.goBack();
  }

  return (
    <ScrollView>
      <Divider />
      <PickerSelectRow title="上级部门" value={parent} onPress={move} />
      <SaveButton title="从架构中删除" kind="danger" onPress={remove} />
    </ScrollView>
  );
}
