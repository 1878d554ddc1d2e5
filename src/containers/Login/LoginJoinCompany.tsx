import { EmptyList } from '../../components/list/EmptyList';
import { maskString } from '../../helpers/maskString';
import type { FoundCompany } from '../../navigation/params/login';
import type { ScreenProps } from '../../navigation/routes';
import { ChooseOne } from './ChooseOne';

export default function LoginJoinCompany({ navigation, route }: ScreenProps<'LoginJoinCompany'>) {
  const { searchResultSet } = route.params;
  if (searchResultSet.length === 0) return <EmptyList />;
  return (
    <ChooseOne
      rows={searchResultSet}
      detail={registration}
      action="加入"
      onConfirm={({ id, name }) =>
        navigation.navigate('LoginJoinCompanySubmitName', { companyId: id, companyName: name })
      }
    />
  );
}

/** Tells companies of like names apart. */
const registration = ({ regionName, regUserMobile }: FoundCompany) =>
  [regionName, maskString(regUserMobile, 'mobile')].filter(Boolean).join('  ');
