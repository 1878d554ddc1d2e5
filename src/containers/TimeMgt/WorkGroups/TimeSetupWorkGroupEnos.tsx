import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useState } from 'react';
import { View } from 'react-native';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { FormRow } from '../../../components/form/FormRow';
import { EmptyList } from '../../../components/list/EmptyList';
import { LongList } from '../../../components/list/LongList';
import { Divider, ListFooter } from '../../../components/Spacers';
import { TapCover } from '../../../components/TapCover';
import { TextButton } from '../../../components/TextButton';
import { color } from '../../../components/theme';
import { isSameId } from '../../../helpers/idString';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { useNameSearch } from '../../../shared/useNameSearch';
import { useMemberNames } from './useMemberNames';

const nameOf = ({ fullname }: Employee) => fullname;

/** Changes the members of a work group. Each change is handed back at once. */
export default function TimeSetupWorkGroupEnos({ route }: ScreenProps<'TimeSetupWorkGroupEnos'>) {
  const { value, excludeIds, onDone } = route.params;
  const [members, setMembers] = useState(value ?? []);
  const { field, found, searched, clear } = useNameSearch(members, nameOf);
  const shownName = useMemberNames(members);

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
    // A search might hide the new members.
    clear();
  }

  return (
    <View style={{ flex: 1 }}>
      {field}
      <LongList
        key={searched}
        style={{ flex: 1 }}
        data={found ?? members}
        keyExtractor={({ primaryEnoId }) => String(primaryEnoId)}
        renderItem={({ item }) => (
          <FormRow title={shownName(item)} titleWidth="70%" titleStyle={{ color: color.text }} align="right">
            <TextButton
              title="删除"
              label={`删除${shownName(item)}`}
              textStyle={{ color: color.red }}
              onPress={() => change(members.filter((one) => !isSameId(one.primaryEnoId, item.primaryEnoId)))}
            />
          </FormRow>
        )}
        ListHeaderComponent={Divider}
        ListFooterComponent={ListFooter}
        ListEmptyComponent={EmptyList}
      />
      <BottomBar>
        <Button title="添加" kind="plain" onPress={add} style={{ flex: 1 }} />
      </BottomBar>
      <TapCover top={members} />
    </View>
  );
}
