import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { idsAlone } from '../../../components/form/choices';
import type { ScreenProps } from '../../../navigation/routes';
import { linkmanEditor } from '../../../shared/person/linkmanFields';
import { fromList } from '../findAgain';
import { RecordEditPage } from '../RecordEditPage';

/** Corrects somebody to call when something happens to a person. */
export default function PersonalLinkmanEdit({ route: { params } }: ScreenProps<'PersonalLinkmanEdit'>) {
  const { person, linkman } = params;
  const { id, pid } = linkman;
  return (
    <RecordEditPage
      editor={linkmanEditor}
      record={linkman}
      read={fromList(hr.personLinkmanList({ pid: person?.pid }), linkman)}
      keep={(changed) =>
        hr.personLinkmanUpdate({ pid: person?.pid, linkman: { id, pid, ...idsAlone(changed) } })
      }
    />
  );
}
