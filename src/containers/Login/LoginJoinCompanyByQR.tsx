import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { Loaded } from '../../components/list/Loaded';
import { color, space } from '../../components/theme';
import { isSameId } from '../../helpers/idString';
import { readList, readRecord } from '../../helpers/read';
import type { ScreenProps } from '../../navigation/routes';
import { CompanyCard } from '../../shared/CompanyCard';
import { CompanyLogo } from '../../shared/CompanyLogo';

export default function LoginJoinCompanyByQR({ navigation, route }: ScreenProps<'LoginJoinCompanyByQR'>) {
  const { companyId } = route.params;

  /** Nothing can be joined before both questions are answered: which company this is, and whether it is the person's own. */
  async function load() {
    const [company, mine] = await Promise.all([
      readRecord(basic.userCompanyGet({ cid: companyId })),
      readList(basic.userMyCompanyListGet()),
    ]);
    return company && mine && { ...company, isMine: mine.some(({ id }) => isSameId(id, companyId)) };
  }

  return (
    <Loaded load={load}>
      {({ name, logo, isMine }) => (
        <View style={styles.screen}>
          <View style={styles.content}>
            <AppText style={styles.label}>企业 ID: {companyId}</AppText>
            <CompanyCard picture={<CompanyLogo logoFilePath={logo} />} name={name}>
              {isMine && <AppText style={styles.label}>您已在该企业中</AppText>}
            </CompanyCard>
          </View>
          {!isMine && (
            <BottomBar isStacked>
              <Button
                title="申请加入"
                onPress={() => navigation.navigate('LoginJoinCompanySubmitName', { companyId })}
              />
            </BottomBar>
          )}
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, padding: space(4), gap: space(3) },
  label: { color: color.label },
});
