import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { LongList } from '../../../components/list/LongList';
import { ListFooter } from '../../../components/Spacers';

const NUMBERS = Array.from({ length: 100 }, (_, number) => String(number));

/** Fills a page, below a first row where there is one. */
export const NumberedRows = ({ first }: { first?: string }) => (
  <LongList
    data={first ? [first, ...NUMBERS] : NUMBERS}
    keyExtractor={(title) => title}
    renderItem={({ item }) => <FormFieldRow title={item} />}
    ListFooterComponent={ListFooter}
  />
);
