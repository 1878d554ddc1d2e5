import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { offer } from '../../../components/ask';
import { idsAlone } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { Divider } from '../../../components/Spacers';
import { color, type } from '../../../components/theme';
import { companyOptionsGet } from '../../../helpers/companyOptions';
import { perform } from '../../../helpers/perform';
import { readList, readRecord, readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { addPhoto, PORTRAIT } from '../../../shared/files/addPhoto';
import { PersonPhoto } from '../../../shared/person/PersonPhoto';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { SummaryCard } from '../../../shared/records/SummaryCard';
import { PERSONAL, TAX, WORK } from './personSummary';
import { rolesShown } from './roles';

async function changePhoto(pid?: Id) {
  const stored = await addPhoto(PORTRAIT, '上传失败');
  // It is saved with the whole record, which may have changed while the photo was chosen.
  const basic = stored && (await readRecord(hr.personSummaryGet({ pid })))?.basic;
  if (!basic) return;
  const { id: avatarFileId, path: avatarFilePath } = stored;
  // A new picture makes nobody more alike another person.
  const changed = { personBasic: { ...idsAlone(basic), avatarFileId, avatarFilePath }, ignoreSuspect: 1 };
  await perform({ action: hr.personBasicUpdate(changed), busy: '正在保存' });
}

/** All that the company keeps about one employee, in short, and the ways to it. */
export default function Person({ navigation, route }: ScreenProps<'Person'>) {
  const { person } = route.params;
  const { pid, primaryEnoId } = person;
  const [name, setName] = useState(person.fullname);
  useHeader({ title: name || '员工' });

  async function load() {
    const [summary, attribute, eno, roles, tax, options] = await Promise.all([
      readRecord(hr.personSummaryGet({ pid })),
      readRecordSoFar(hr.personAttribute({ pid })),
      primaryEnoId == null ? undefined : readRecord(hr.enoEnoSummaryGet({ enoId: primaryEnoId })),
      readList(hr.personRoleList({ pid })),
      readRecord(hr.personTaxRelatedGet({ pid, effectDate: new Date().toISOString() })),
      readRecord(companyOptionsGet('tax_calc_enable')),
    ]);
    if (!summary) return;
    setName(summary.name);
    const names = rolesShown(roles ?? []).map(({ roleName }) => roleName);
    // The list that led here may have a former number, which is not to be saved again.
    const numbered = attribute && { ...person, pno: attribute.pno ?? undefined };
    return { summary, numbered, eno, names, tax, options };
  }

  const openRoles = () => navigation.navigate('PersonUserRole', { person });
  const offerMore = (hasRoles: boolean, numbered?: typeof person) =>
    offer(
      // With roles the page has a row for them.
      !hasRoles && { text: '用户权限', does: openRoles },
      {
        text: '核定薪酬',
        does: () => navigation.navigate('EnoSalaryRatified', { person, eno: { id: primaryEnoId } }),
      },
      { text: '工作适任信息', does: () => navigation.navigate('PersonProfile', { person }) },
      numbered && { text: '全部资料', does: () => navigation.navigate('PersonHolo', { person: numbered }) },
    );

  return (
    <RecordPage
      load={load}
      control={({ names, numbered }) => <MoreButton onPress={() => offerMore(names.length > 0, numbered)} />}
    >
      {({ summary, numbered, eno, names, tax, options }) => {
        const { basic } = summary;
        return (
          <>
            <Divider />
            <FormFieldRow
              title={summary.name ?? ''}
              titleWidth="60%"
              titleStyle={styles.name}
              renderValue={() => (
                <View style={styles.photo}>
                  <PersonPhoto path={basic?.avatarFilePath} genderId={basic?.genderId} />
                </View>
              )}
              onPress={basic && (() => void changePhoto(pid))}
            />
            <FormFieldRow
              title="工号"
              value={numbered?.pno}
              onPress={numbered && (() => navigation.navigate('PnoEdit', { pid, pno: numbered.pno }))}
            />
            <SummaryCard
              title="个人信息"
              record={summary}
              fields={PERSONAL}
              onPress={() => navigation.navigate('PersonalInfor', { person })}
            />
            <SummaryCard
              title="工作信息"
              record={eno ?? {}}
              fields={WORK}
              onPress={() => navigation.navigate('EnoBasic', { person })}
            />
            {options?.domainOptions.tax_calc_enable === 1 && (
              <SummaryCard
                title="涉税信息"
                record={tax ?? {}}
                fields={TAX}
                onPress={() => navigation.navigate('PersonTaxRelated', { person })}
              />
            )}
            {names.length > 0 && (
              <>
                <Divider />
                <FormFieldRow
                  title="用户权限"
                  value={names.length > 1 ? `${names[0]},...` : names[0]}
                  onPress={openRoles}
                />
              </>
            )}
          </>
        );
      }}
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: type.title, fontWeight: '600', color: color.text },
  photo: { flex: 1, alignItems: 'flex-end' },
});
