import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { ScrollView } from 'react-native';
import { besideKeyboard } from '../../../components/besideKeyboard';
import { Divider, ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { Chips } from './Chips';
import { ServiceLevels } from './ServiceLevels';

/** Provinces, and the schools of one. */
export default function SchoolSelectModal({ navigation, route }: ScreenProps<'SchoolSelectModal'>) {
  return (
    <ServiceLevels
      title="选择学校"
      params={route.params}
      goBack={navigation.goBack}
      depth={1}
      open={([province]) =>
        province
          ? basic.basicDicCodeSchoolListInProvinceGet({ provinceRegionCode: province.code })
          : basic.basicDicRowsGet({ tableName: 'dic_province' })
      }
      search={(searchText) => basic.basicDicCodeSchoolSearch({ searchText })}
    >
      {(provinces, enter) => (
        <ScrollView {...besideKeyboard}>
          <Divider />
          <Chips rows={provinces} onPress={enter} />
          <ListFooter />
        </ScrollView>
      )}
    </ServiceLevels>
  );
}
