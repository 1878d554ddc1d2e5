import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonEdu as Edu } from '@vorund/korvo-hr-model/lib/records/person';
import { askToDelete } from '../../../components/ask';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { eduFields } from '../../../shared/person/eduFields';
import { RecordCard } from '../../../shared/records/RecordCard';
import { AddButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';

/** Where a person has studied. */
export default function PersonEdu({ navigation, route }: ScreenProps<'PersonEdu'>) {
  const { person, context } = route.params;
  const pid = person?.pid;

  function actionsOf(edu: Edu) {
    const edit = { actionType: 'EDIT', personEduInfo: edu, title: '编辑学历教育' } as const;
    const remove = () =>
      void perform({ busy: '正在删除', action: hr.personEduDelete({ pid, eduId: edu.id }) });
    return [
      {
        text: '编辑',
        does: () => navigation.navigate('PersonEduEdit', { person, ...edit }),
      },
      { text: '删除', isDanger: true, does: () => askToDelete(edu.eduName ?? '', remove) },
    ];
  }

  const add = () =>
    navigation.navigate('PersonEduEdit', { person, actionType: 'ADD', title: '添加学历教育' });

  return (
    <RecordPage
      load={() => readList(hr.personEduList({ pid, context }))}
      control={() => <AddButton what="学历教育" onPress={add} />}
      onAdd={add}
    >
      {(edus) =>
        edus.map((edu) => (
          <RecordCard key={edu.id} record={edu} fields={eduFields} actions={actionsOf(edu)} />
        ))
      }
    </RecordPage>
  );
}
