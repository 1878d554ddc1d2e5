import { ScrollView } from 'react-native';
import { AppText } from '../../../components/AppText';
import { QrCode } from '../../../components/QrCode';
import { color, space, type } from '../../../components/theme';
import { COMPANY_LINK_PREFIX } from '../../../config/settings';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';
import { CompanyCard } from '../../../shared/CompanyCard';

/** What others scan to ask whether they may join. */
export default function MyCompanyQR({ route }: ScreenProps<'MyCompanyQR'>) {
  const { session } = useUser();
  const code = <QrCode text={`${COMPANY_LINK_PREFIX}${session?.cid}`} label="企业二维码" />;
  return (
    <ScrollView contentContainerStyle={{ padding: space(4) }}>
      <CompanyCard picture={code} name={route.params.companyName}>
        <AppText style={{ fontSize: type.small, color: color.label }}>
          扫一扫上面的二维码图案，加入企业
        </AppText>
      </CompanyCard>
    </ScrollView>
  );
}
