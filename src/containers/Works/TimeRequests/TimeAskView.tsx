import type { TimeAskDetail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { PeopleRow } from '../../../components/form/PeopleRow';
import { ReadRows } from '../../../components/form/ReadRows';
import { Divider } from '../../../components/Spacers';
import { type } from '../../../components/theme';
import { listOf } from '../../../helpers/records';
import { StatusTag } from '../../../shared/approval/StatusTag';
import { TIME_ASK_KINDS } from './timeAskKinds';

/** A time request to read, whatever its kind. */
export function TimeAskView({ detail }: { detail: TimeAskDetail }) {
  const { askTypeId, name, description, enos, content, request } = detail;
  const block = useMemo(() => parse(content), [content]);
  const kind = askTypeId && TIME_ASK_KINDS[askTypeId];
  if (!kind) return null;
  const applicant = (
    <>
      <AppText numberOfLines={2} style={styles.name}>
        {name}
      </AppText>
      <StatusTag statusId={request?.statusId} statusName={request?.statusName} style={styles.status} />
    </>
  );
  return (
    <>
      <Divider />
      <ReadRows rows={[['申请人', applicant], ...kind.about(detail, block)]} />
      {kind.people && <PeopleRow title={kind.people} readonly dataSource={listOf(enos)} />}
      <ReadRows rows={[['描述', description || '无']]} />
      {kind.period && (
        <>
          <Divider />
          <ReadRows rows={kind.period(block, detail)} />
        </>
      )}
    </>
  );
}

function parse(content?: string) {
  try {
    return JSON.parse(content ?? '') ?? {};
  } catch {
    return {};
  }
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  status: { fontSize: type.body, fontWeight: '600' },
});
