import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { IconRight } from '../../../components/icons';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import type { ScreenProps } from '../../../navigation/routes';
import { RowList } from '../../../shared/pickers/RowList';
import { ServiceLevels } from './ServiceLevels';

/** Classes of majors, their directories, and the majors of one. */
export default function MajorSelectModal({ navigation, route }: ScreenProps<'MajorSelectModal'>) {
  return (
    <ServiceLevels
      title="选择专业"
      params={route.params}
      goBack={navigation.goBack}
      depth={2}
      leavesSearch
      open={(path) =>
        path.length > 0
          ? basic.basicDicCodeMajorFirstDirList({ parentId: path[path.length - 1].id })
          : basic.basicDicCodeMajorClassListGet()
      }
      search={(searchText) => basic.basicDicCodeMajorSearch({ searchText })}
    >
      {(rows, enter) => (
        <RowList
          data={rows}
          renderItem={({ item }) => (
            <ChoiceRow label={item.name} mark={<IconRight />} onPress={() => enter(item)} />
          )}
        />
      )}
    </ServiceLevels>
  );
}
