import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { NamedCompany } from '@vorund/korvo-basic-model/lib/records/session';
import { succeeded } from '@vorund/korvo-util';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { HeaderIconButton } from '../../components/HeaderButtons';
import { IconScan } from '../../components/icons';
import { SearchField } from '../../components/list/SearchField';
import { showAlert } from '../../components/showAlert';
import { color, space } from '../../components/theme';
import { showErrorToast, whileBusy } from '../../components/toast';
import { COMPANY_LINK_PREFIX } from '../../config/settings';
import { run } from '../../helpers/store';
import type { FoundCompany } from '../../navigation/params/login';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { scanCode } from '../../shared/scanCode';

export default function LoginSearchCompany({ navigation }: ScreenProps<'LoginSearchCompany'>) {
  const [typed, setTyped] = useState('');

  useHeader({
    right: <HeaderIconButton icon={<IconScan />} label="扫一扫" onPress={() => scanCode(open)} />,
  });

  function open(text: string) {
    const companyId = text.split(COMPANY_LINK_PREFIX)[1];
    if (companyId) navigation.navigate('LoginJoinCompanyByQR', { companyId });
    else showAlert('无法识别的二维码');
  }

  async function search() {
    const searchText = sought(typed);
    if (!searchText) return;
    const [found, mine] = await whileBusy('请稍候', async () => {
      const found = await run(basic.userSearchCompany({ searchText }));
      return [found, succeeded(found) ? await run(basic.userMyCompanyListGet()) : found];
    });
    if (!succeeded(mine)) return showErrorToast(mine);
    if (navigation.isFocused())
      navigation.navigate('LoginJoinCompany', { searchResultSet: without(mine.data, found.data) });
  }

  return (
    <View style={styles.screen}>
      <AppText style={styles.hint}>输入企业名称或注册人手机号查找</AppText>
      <SearchField autoFocus value={typed} onChange={setTyped} onSubmit={search} />
    </View>
  );
}

/** A copied name may end with a blank. A copied number may have blanks, dashes and invisible marks in it. */
function sought(typed: string) {
  const number = typed.replace(/[\s\u202a-\u202e-]/g, '');
  return /^\+?\d+$/.test(number) ? number : typed.trim();
}

/** Nobody joins a company twice. */
function without(mine: NamedCompany[] | null, found: FoundCompany[] | null) {
  const ids = new Set(mine?.map(({ id }) => String(id)));
  return (found ?? []).filter(({ id }) => !ids.has(String(id)));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  hint: { paddingHorizontal: space(4), paddingTop: space(4), color: color.label },
});
