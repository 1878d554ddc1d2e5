import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { idsAlone } from '../../../components/form/choices';
import { showHint } from '../../../components/toast';
import type { ScreenProps } from '../../../navigation/routes';
import { linkmanEditor } from '../../../shared/person/linkmanFields';
import { RecordEditPage } from '../RecordEditPage';

/** Adds somebody to call when something happens to a person. */
export default function PersonalLinkmanAdd({ route: { params } }: ScreenProps<'PersonalLinkmanAdd'>) {
  const { person, personLinkmanList } = params;
  return (
    <RecordEditPage
      editor={linkmanEditor}
      busy="正在添加"
      keep={(linkman) => {
        const isKnown = personLinkmanList.some(({ idno }) => idno === linkman.idno);
        return isKnown
          ? void showHint('已存在相同联系人')
          : hr.personLinkmanAdd({ pid: person?.pid, linkman: idsAlone(linkman) });
      }}
    />
  );
}
