import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { IconRight } from '../../../components/icons';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { isSameId } from '../../../helpers/idString';
import type { ScreenProps } from '../../../navigation/routes';
import { RowList } from '../../../shared/pickers/RowList';
import { ServiceLevels } from './ServiceLevels';
import { useServiceLevels } from './useServiceLevels';

/** Classes of majors, their directories, and the majors of one. */
export default function MajorSelectModal({ navigation, route: { params } }: ScreenProps<'MajorSelectModal'>) {
  const levels = useServiceLevels({
    value: params.value,
    open: (path) =>
      path.length > 0
        ? basic.basicDicCodeMajorFirstDirList({ parentId: path[path.length - 1].id })
        : basic.basicDicCodeMajorClassListGet(),
    search: (searchText) => basic.basicDicCodeMajorSearch({ searchText }),
  });
  const { path, isFound, isSearching, choice, choose } = levels;
  const showsMajors = isFound || path.length === 2;

  function done() {
    navigation.goBack();
    if (choice) params.onDone?.({ id: choice.id, name: choice.name });
  }

  return (
    <ServiceLevels
      title="选择专业"
      levels={levels}
      onBack={path.length > 0 || isSearching ? levels.leave : navigation.goBack}
      onDone={done}
    >
      {(rows) => (
        <RowList
          data={rows}
          extraData={choice}
          renderItem={({ item }) =>
            showsMajors ? (
              <ChoiceRow
                label={item.name}
                isChosen={isSameId(item.id, choice?.id)}
                onPress={() => choose(item)}
              />
            ) : (
              <ChoiceRow label={item.name} mark={<IconRight />} onPress={() => levels.enter(item)} />
            )
          }
        />
      )}
    </ServiceLevels>
  );
}
