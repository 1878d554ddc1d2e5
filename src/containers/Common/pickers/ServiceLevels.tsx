import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { ReactNode } from 'react';
import { LoadingView } from '../../../components/LoadingView';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { EmptyList } from '../../../components/list/EmptyList';
import { SearchField } from '../../../components/list/SearchField';
import { isSameId } from '../../../helpers/idString';
import type { PickerParams } from '../../../navigation/params/pickers';
import { RowList } from '../../../shared/pickers/RowList';
import { ModalHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';
import { type Service, useServiceLevels } from './useServiceLevels';

interface Props extends Service {
  title: string;
  params: PickerParams['SchoolSelectModal'];
  goBack(): void;
  /** How many levels stand above the rows to choose from. */
  depth: number;
  /** Whether "取消" leads from what was found to the first level, in place of closing the picker. */
  leavesSearch?: boolean;
  /** The rows of a level that leads to another. */
  children(rows: DicRow[], enter: (row: DicRow) => void): ReactNode;
}

/** The search stays in place while the rows under it are read. */
export function ServiceLevels({ title, params, goBack, depth, leavesSearch, children, ...service }: Props) {
  const levels = useServiceLevels(params.value, service);
  const { path, isFound, choice, choose, text, rows, leave } = levels;
  const canLeave = path.length > 0 || (leavesSearch && (isFound || text !== ''));

  function done() {
    goBack();
    if (choice) params.onDone?.({ id: choice.id, name: choice.name });
  }

  const choices = (
    <RowList
      data={rows}
      extraData={choice}
      renderItem={({ item }) => (
        <ChoiceRow label={item.name} isChosen={isSameId(item.id, choice?.id)} onPress={() => choose(item)} />
      )}
    />
  );

  return (
    <PickerScreen>
      <ModalHeader
        title={title}
        doneButtonVisible={Boolean(choice)}
        onPressClose={canLeave ? leave : goBack}
        onPressDone={done}
      />
      <SearchField value={text} onChange={levels.type} />
      <LoadingView loading={levels.isLoading}>
        {!rows ? (
          <EmptyList text="未能读取" onRetry={leave} />
        ) : isFound || path.length === depth ? (
          choices
        ) : (
          children(rows, levels.enter)
        )}
      </LoadingView>
    </PickerScreen>
  );
}
