import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Physiology } from '@vorund/korvo-hr-model/lib/records/person';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { Divider } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { readList, readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { colourFields } from '../../../shared/person/identityFields';
import { hideNumber } from '../../../shared/person/masks';
import { measurementFields } from '../../../shared/person/measurementFields';
import { type Field, FieldRows } from '../../../shared/records/FieldRows';
import { offerChanges } from '../../../shared/records/offerChanges';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { useIsOwn } from '../../../shared/records/useIsOwn';
import { currentOf, latestOf, periodOf } from '../../../shared/records/versions';
import { OtherVersions } from './OtherVersions';

/** Of a version that is no longer in force, which hides the height alone. */
const PAST_FIELDS: Field<Physiology>[] = [
  { title: '身高(cm)', value: ({ height }) => (height ? `${height}cm` : ''), mask: hideNumber },
  { title: '体重(kg)', value: 'weight' },
  { title: '腰围(cm)', value: 'waistCircumference' },
  { title: '胸围(cm)', value: 'chestCircumference' },
];

/** A person's colours and measurements. */
export default function PersonalPhysiology({ navigation, route }: ScreenProps<'PersonalPhysiology'>) {
  const { person, context } = route.params;
  const asked = { pid: person?.pid, context };
  const isOwn = useIsOwn();
  const send = useSendAndLeave();

  async function load() {
    const [identity, versions] = await Promise.all([
      readRecordSoFar(hr.personIdentityInfor(asked)),
      readList(hr.personPhysiologyList(asked)),
    ]);
    return identity && versions && { identity, versions };
  }

  function offer(versions: Physiology[]) {
    const params = { person, context, personPhysiologyList: versions };
    offerChanges(versions, {
      // New measurements are taken of who has none in force, too.
      current: latestOf(versions),
      read: () => readList(hr.personPhysiologyList(asked)),
      edit: () => navigation.navigate('PersonalBWHInfoEdit', params),
      change: () => navigation.navigate('PersonalBWHInfoChange', params),
      changeBack: hr.personPhysiologyChangeBack({ ...asked }),
      send,
    });
  }

  return (
    <RecordPage load={load}>
      {({ identity, versions }) => (
        <>
          <Divider />
          <HeadingRow title="先天生理信息">
            {!isOwn && (
              <TextButton
                title="编辑"
                onPress={() =>
                  navigation.navigate('PersonalColorInfoEdit', {
                    person,
                    context,
                    personIdentityInfor: identity,
                  })
                }
              />
            )}
          </HeadingRow>
          <FieldRows record={identity} fields={colourFields} />
          <Divider />
          <HeadingRow title="后天生理信息">
            {!isOwn && <MoreButton isInRow onPress={() => offer(versions)} />}
          </HeadingRow>
          <FieldRows record={currentOf(versions) ?? {}} fields={measurementFields} />
          <OtherVersions
            versions={versions}
            fields={PAST_FIELDS}
            headingOf={(version) => periodOf(version, '~')}
          />
        </>
      )}
    </RecordPage>
  );
}
