import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';
import { useMemo } from 'react';
import { IconOrgFill } from '../../../components/icons';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { PersonAvatar } from '../../../components/PersonAvatar';
import { Divider, ListFooter } from '../../../components/Spacers';
import { nodesOf } from '../../../helpers/addressBookNodes';
import { isSameId } from '../../../helpers/idString';
import { read } from '../../../helpers/read';
import type { AddressBookFolder } from '../../../navigation/params/works';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';

const ICON = 32;

/** One folder. The first screen reads the whole book, and hands it on to those it opens. */
export default function AddressBook({ route, navigation }: ScreenProps<'AddressBook'>) {
  async function load() {
    const answer = await read(hr.addressBookPrimaryGet());
    return answer && topFolder(nodesOf(answer.data?.book));
  }

  if (route.params) return <Folder {...route.params} navigation={navigation} />;
  return <Loaded load={load}>{(folder) => <Folder {...folder} navigation={navigation} />}</Loaded>;
}

function topFolder(nodes: AddressBookNode[]): AddressBookFolder {
  const top = nodes.find(({ parentId }) => !parentId);
  return { folderName: top?.name, parentId: top?.id, nodes: nodes.filter(({ parentId }) => parentId) };
}

type Props = AddressBookFolder & Pick<ScreenProps<'AddressBook'>, 'navigation'>;

function Folder({ folderName, parentId, nodes, navigation }: Props) {
  useHeader({ title: folderName ?? '' });

  const rows = useMemo(() => {
    const inside = nodes.filter((node) => isSameId(node.parentId, parentId));
    const ofType = (type: AddressBookNode['type']) => inside.filter((node) => node.type === type);
    return [...ofType('folder'), ...ofType('item')];
  }, [nodes, parentId]);

  return (
    <LongList
      data={rows}
      keyExtractor={({ type, id }) => type + id}
      ListHeaderComponent={Divider}
      ListFooterComponent={ListFooter}
      ListEmptyComponent={EmptyList}
      renderItem={({ item: node }) =>
        node.type === 'folder' ? (
          <MenuRow
            icon={<IconOrgFill width={ICON} />}
            title={node.name}
            onPress={() =>
              navigation.push('AddressBook', { folderName: node.name, parentId: node.id, nodes })
            }
          />
        ) : (
          <MenuRow
            icon={<PersonAvatar genderId={node.genderId} width={ICON} />}
            title={node.name}
            onPress={() => navigation.navigate('AddressBookPerson', { person: node })}
          />
        )
      }
    />
  );
}
