import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { idsAlone } from '../../../components/form/choices';
import type { ScreenProps } from '../../../navigation/routes';
import { eduEditor } from '../../../shared/person/eduFields';
import { fromList } from '../findAgain';
import { RecordEditPage } from '../RecordEditPage';

/** Adds or corrects where a person has studied. */
export default function PersonEduEdit({ route: { params } }: ScreenProps<'PersonEduEdit'>) {
  const { person, actionType, personEduInfo } = params;
  const pid = person?.pid;
  return (
    <RecordEditPage
      editor={eduEditor}
      record={personEduInfo}
      read={fromList(hr.personEduList({ pid }), personEduInfo)}
      keep={(edu) =>
        actionType === 'ADD'
          ? hr.personEduAdd({ pid, edu: idsAlone(edu) })
          : hr.personEduUpdate({ pid, edu: { id: personEduInfo?.id, ...idsAlone(edu) } })
      }
    />
  );
}
