import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Linkman } from '@vorund/korvo-hr-model/lib/records/person';
import { askToDelete } from '../../../components/ask';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { linkmanFields } from '../../../shared/person/linkmanFields';
import { RecordCard } from '../../../shared/records/RecordCard';
import { AddButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { primaryFirst } from './primaryFirst';

/** Whom to call when something happens to a person. */
export default function PersonalLinkman({ navigation, route }: ScreenProps<'PersonalLinkman'>) {
  const { person, context } = route.params;
  const pid = person?.pid;

  function actionsOf(linkman: Linkman) {
    const params = { person, basic: linkman, linkman, context };
    const remove = () =>
      void perform({ busy: '正在删除', action: hr.personLinkmanDelete({ pid, linkmanPid: linkman.pid }) });
    return [
      { text: '详情', does: () => navigation.navigate('PersonalLinkmanDetail', params) },
      { text: '编辑', does: () => navigation.navigate('PersonalLinkmanEdit', params) },
      { text: '删除', isDanger: true, does: () => askToDelete(linkman.name, remove) },
    ];
  }

  const add = (personLinkmanList: Linkman[]) =>
    navigation.navigate('PersonalLinkmanAdd', { person, personLinkmanList });

  return (
    <RecordPage
      load={() => readList(hr.personLinkmanList({ pid, context }))}
      control={(records) => <AddButton what="联系人" onPress={() => add(records)} />}
      onAdd={() => add([])}
    >
      {(linkmen) =>
        primaryFirst(linkmen).map((linkman) => (
          <RecordCard
            key={linkman.pid}
            record={linkman}
            fields={linkmanFields}
            actions={actionsOf(linkman)}
          />
        ))
      }
    </RecordPage>
  );
}
