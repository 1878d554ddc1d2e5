import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { type ReactElement, useRef } from 'react';
import type { FlatList } from 'react-native';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { ListFooter } from '../../../components/Spacers';
import { useApprovalNews } from '../../../shared/approval/useApprovalNews';

interface Props {
  load(): Promise<ExpenseReport[] | undefined>;
  renderReport(report: ExpenseReport): ReactElement;
}

/** Reports, of which the last are looked for most: the list shows its end. */
export function ReportCards({ load, renderReport }: Props) {
  const list = useRef<FlatList<ExpenseReport>>(null);
  return (
    <Loaded load={load} news={useApprovalNews()}>
      {(reports, again) => (
        <LongList
          ref={list}
          data={reports}
          again={again}
          initialNumToRender={reports.length}
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
          keyExtractor={({ head }) => String(head?.id)}
          renderItem={({ item }) => renderReport(item)}
          ListFooterComponent={ListFooter}
        />
      )}
    </Loaded>
  );
}
