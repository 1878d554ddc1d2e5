import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { FormRow } from '../../../components/form/FormRow';
import { EmptyList } from '../../../components/list/EmptyList';
import { LongList } from '../../../components/list/LongList';
import { Divider, ListFooter } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { color } from '../../../components/theme';
import { useNameSearch } from '../../../shared/useNameSearch';
import { useMemberNames } from './useMemberNames';

interface Props {
  members: Employee[];
  onRemove(member: Employee): void;
}

const nameOf = ({ fullname }: Employee) => fullname;

/** The members of a work group, with a search by name. */
export function MemberList({ members, onRemove }: Props) {
  const { field, found, searched } = useNameSearch(members, nameOf);
  const shownName = useMemberNames(members);
  return (
    <>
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
              onPress={() => onRemove(item)}
            />
          </FormRow>
        )}
        ListHeaderComponent={Divider}
        ListFooterComponent={ListFooter}
        ListEmptyComponent={EmptyList}
      />
    </>
  );
}
