import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonBasic as Basic } from '@vorund/korvo-hr-model/lib/records/person';
import { askToDelete } from '../../../components/ask';
import { TextButton } from '../../../components/TextButton';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { basicFields, pastBasicFields } from '../../../shared/person/basicFields';
import { PastRecords } from '../../../shared/records/PastRecords';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';
import { useIsOwn } from '../../../shared/records/useIsOwn';
import type { RecordChanges } from '../../../shared/records/useRecordChanges';
import { currentOf, offerChanges, periodOf } from '../../../shared/records/versions';

/** Name, documents and standing of a person, today and before. */
export default function PersonBasic({ navigation, route }: ScreenProps<'PersonBasic'>) {
  const { person, context } = route.params;
  const pid = person?.pid;
  const isOwn = useIsOwn();

  function offer(versions: Basic[], { changed, change }: RecordChanges) {
    const current = { person, personBasic: currentOf(versions), onDone: changed };
    offerChanges(versions, {
      edit: () => navigation.navigate('PersonBasicEdit', { ...current, actionType: 'edit' }),
      change: () => navigation.navigate('PersonalBasicChange', { ...current, actionType: 'change' }),
      changeBack: () => void change('正在撤销', hr.personBasicChangeBack({ pid })),
    });
  }

  function pastActionsOf(version: Basic, { changed, change }: RecordChanges) {
    const edit = { person, personBasic: version, actionType: 'editBefore', onDone: changed } as const;
    const remove = () =>
      void change('正在删除', hr.personDeleteHistoryBasic({ pid: version.pid, recId: version.id }));
    return [
      { text: '编辑', does: () => navigation.navigate('PersonBasicEdit', edit) },
      { text: '删除', isDanger: true, does: () => askToDelete(periodOf(version), remove) },
    ];
  }

  return (
    <RecordPage
      load={() => readList(hr.personBasicList({ pid, context }))}
      control={(versions, changes) => <MoreButton onPress={() => offer(versions, changes)} />}
    >
      {(versions, changes) => {
        const current = currentOf(versions);
        const add = {
          person,
          personBasic: current,
          actionType: 'addBefore',
          onDone: changes.changed,
        } as const;
        return (
          <>
            <RecordView record={current} groups={basicFields} />
            <PastRecords
              title="以前的"
              records={versions}
              fields={pastBasicFields}
              headingOf={periodOf}
              actionsOf={(version) => pastActionsOf(version, changes)}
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
