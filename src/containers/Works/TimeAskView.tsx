import type { TimeAskDetail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { isValidElement, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { FormErrorItem } from '../../components/FormErrorItem';
import { FormFieldRow } from '../../components/FormFieldRow';
import { Divider } from '../../components/Spacers';
import { type } from '../../components/theme';
import { HeadingRow } from './HeadingRow';
import { StatusTag } from './StatusTag';
import { type ReadRow, TIME_ASK_KINDS } from './timeAskKinds';
import { LONG_TITLE } from './timeAskRows';

/** A time request to read, whatever its kind. */
export function TimeAskView({ detail }: { detail: TimeAskDetail }) {
  const { askTypeId, name, description, enos, content, request } = detail;
  const block = useMemo(() => parse(content), [content]);
  const kind = askTypeId && TIME_ASK_KINDS[askTypeId];
  if (!kind) return null;
  return (
    <>
      <Divider />
      <FormFieldRow
        title="申请人"
        renderValue={() => (
          <>
            <AppText numberOfLines={1} style={styles.name}>
              {name}
            </AppText>
            <StatusTag statusId={request?.statusId} style={styles.status} />
          </>
        )}
      />
      <Rows rows={kind.about(detail, block)} />
      {kind.people && <FormErrorItem title={kind.people} readonly dataSource={enos} />}
      <FormFieldRow title="描述" value={description || '无'} />
      {kind.period && (
        <>
          <Divider />
          <Rows rows={kind.period(block, detail)} />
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

function Rows({ rows }: { rows: ReadRow[] }) {
  const isWide = rows.some(([title, ...value]) => value.length > 0 && title.length > 8);
  return rows.map(([title, ...values], place) => {
    const [value] = values;
    const key = `${title}${place}`;
    if (!values.length) return <HeadingRow key={key} title={title} />;
    const shown = isValidElement(value) ? { renderValue: () => value } : { value: value ?? '' };
    return <FormFieldRow key={key} title={title} titleWidth={isWide ? LONG_TITLE : undefined} {...shown} />;
  });
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  status: { fontSize: type.body, fontWeight: '600' },
});
