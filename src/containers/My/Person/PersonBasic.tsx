import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonBasic as Basic } from '@vorund/korvo-hr-model/lib/records/person';
import { askToDelete } from '../../../components/ask';
import { TextButton } from '../../../components/TextButton';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { basicFields, pastBasicFields } from '../../../shared/person/basicFields';
import { offerChanges } from '../../../shared/records/offerChanges';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';
import { useIsOwn } from '../../../shared/records/useIsOwn';
import { currentOf, latestOf, periodOf } from '../../../shared/records/versions';
import { OtherVersions } from './OtherVersions';

/** Name, documents and standing of a person, today and before. */
export default function PersonBasic({ navigation, route }: ScreenProps<'PersonBasic'>) {
  const { person, context } = route.params;
  const pid = person?.pid;
  const isOwn = useIsOwn();

  const load = () => readList(hr.personBasicList({ pid, context }));

  function offer(versions: Basic[]) {
    const personBasic = latestOf(versions);
    offerChanges(versions, {
      read: load,
      edit: () => navigation.navigate('PersonBasicEdit', { person, personBasic, actionType: 'edit' }),
      change: () => navigation.navigate('PersonalBasicChange', { person, personBasic, actionType: 'change' }),
      changeBack: hr.personBasicChangeBack({ pid }),
    });
  }

  function pastActionsOf(version: Basic) {
    const edit = { person, personBasic: version, actionType: 'editBefore' } as const;
    const remove = () =>
      void perform({
        busy: '正在删除',
        action: hr.personDeleteHistoryBasic({ pid: version.pid, recId: version.id }),
      });
    return [
      { text: '编辑', does: () => navigation.navigate('PersonBasicEdit', edit) },
      { text: '删除', isDanger: true, does: () => askToDelete(periodOf(version), remove) },
    ];
  }

  return (
    <RecordPage
      load={load}
      control={(versions) => <MoreButton onPress={() => offer(versions)} />}
      onAdd={() => navigation.navigate('PersonBasicEdit', { person, actionType: 'edit' })}
    >
      {(versions) => {
        const current = currentOf(versions);
        const add = { person, personBasic: current, actionType: 'addBefore' } as const;
        return (
          <>
            <RecordView record={current} groups={basicFields} />
            <OtherVersions
              versions={versions}
              fields={pastBasicFields}
              headingOf={periodOf}
              pastActionsOf={pastActionsOf}
            />
            {!isOwn && (
              <TextButton title="添加以前的" onPress={() => navigation.navigate('PersonBasicEdit', add)} />
            )}
          </>
        );
      }}
    </RecordPage>
  );
}
