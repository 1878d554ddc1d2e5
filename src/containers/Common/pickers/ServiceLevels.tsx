import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { ReactNode } from 'react';
import { LoadingView } from '../../../components/LoadingView';
import { EmptyList } from '../../../components/list/EmptyList';
import { SearchField } from '../../../components/list/SearchField';
import { ModalHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';
import type { useServiceLevels } from './useServiceLevels';

interface Props {
  title: string;
  levels: ReturnType<typeof useServiceLevels>;
  onBack(): void;
  onDone(): void;
  children(rows: DicRow[]): ReactNode;
}

/** The search stays in place while the rows under it are read. */
export function ServiceLevels({ title, levels, onBack, onDone, children }: Props) {
  const { choice, text, type, rows, isLoading, leave } = levels;
  return (
    <PickerScreen>
      <ModalHeader
        title={title}
        doneButtonVisible={Boolean(choice)}
        onPressClose={onBack}
        onPressDone={onDone}
      />
      <SearchField value={text} onChange={type} />
      <LoadingView loading={isLoading}>
        {rows ? children(rows) : <EmptyList text="未能读取" onRetry={leave} />}
      </LoadingView>
    </PickerScreen>
  );
}
