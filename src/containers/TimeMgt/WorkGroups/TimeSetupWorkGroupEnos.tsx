import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useState } from 'react';
import { View } from 'react-native';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { TapCover } from '../../../components/TapCover';
import { isSameId } from '../../../helpers/idString';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { MemberList } from './MemberList';

/** Changes the members of a work group. Each change is handed back at once. */
export default function TimeSetupWorkGroupEnos({ route }: ScreenProps<'TimeSetupWorkGroupEnos'>) {
  const { value, excludeIds, onDone } = route.params;
  const [members, setMembers] = useState(value ?? []);
  const [additions, setAdditions] = useState(0);

  function change(members: Employee[]) {
    setMembers(members);
    onDone?.(members);
  }

  async function add() {
    const chosen = await pick('EmployeeSelectModal', {
      multiple: true,
      indexKey: 'primaryEnoId',
      value: members,
      keepsOrder: true,
      excludedIdList: excludeIds,
      // Members may have no account, and the picker would drop those whom it does not offer.
      excludeNonUser: false,
    });
    // As a group keeps them: the same people are no change.
    change(chosen.map(({ primaryEnoId, fullname }) => ({ primaryEnoId, fullname })));
    setAdditions(additions + 1);
  }

  return (
    <View style={{ flex: 1 }}>
      <MemberList
        // A new list after each adding: the former search might hide the new members.
        key={additions}
        members={members}
        onRemove={({ primaryEnoId }) =>
          change(members.filter((one) => !isSameId(one.primaryEnoId, primaryEnoId)))
        }
      />
      <BottomBar>
        <Button title="添加" kind="plain" onPress={add} style={{ flex: 1 }} />
      </BottomBar>
      <TapCover top={members} />
    </View>
  );
}
