import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { ScrollView } from 'react-native';
import { besideKeyboard } from '../../../components/besideKeyboard';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { isSameId } from '../../../helpers/idString';
import type { ScreenProps } from '../../../navigation/routes';
import { RowList } from '../../../shared/pickers/RowList';
import { Chips } from './Chips';
import { ServiceLevels } from './ServiceLevels';
import { useServiceLevels } from './useServiceLevels';

/** Provinces, and the schools of one. */
export default function SchoolSelectModal({
  navigation,
  route: { params },
}: ScreenProps<'SchoolSelectModal'>) {
  const levels = useServiceLevels({
    value: params.value,
    open: ([province]) =>
      province
        ? basic.basicDicCodeSchoolListInProvinceGet({ provinceRegionCode: province.code })
        : basic.basicDicRowsGet({ tableName: 'dic_province' }),
    search: (searchText) => basic.basicDicCodeSchoolSearch({ searchText }),
  });
  const { choice, choose } = levels;
  const isInProvince = levels.path.length > 0;

  function done() {
    navigation.goBack();
    if (choice) params.onDone?.({ id: choice.id, name: choice.name });
  }

  return (
    <ServiceLevels
      title="选择学校"
      levels={levels}
      onBack={isInProvince ? levels.leave : navigation.goBack}
      onDone={done}
    >
      {(rows) =>
        isInProvince || levels.isFound ? (
          <RowList
            data={rows}
            extraData={choice}
            renderItem={({ item }) => (
              <ChoiceRow
                label={item.name}
                isChosen={isSameId(item.id, choice?.id)}
                onPress={() => choose(item)}
              />
            )}
          />
        ) : (
          <ScrollView {...besideKeyboard}>
            <Divider />
            <Chips rows={rows} onPress={levels.enter} />
            <ListFooter />
          </ScrollView>
        )
      }
    </ServiceLevels>
  );
}
