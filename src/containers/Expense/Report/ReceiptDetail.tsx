import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider, ListFooter } from '../../../components/Spacers';
import { getDate } from '../../../helpers/dates';
import { yuan } from '../../../helpers/money';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { columnsOf } from '../Entries/entries';
import { readEntries } from '../Entries/entryRows';
import { ExpenseTypeRow } from '../Line/ExpenseTypeRow';
import { ReceiptPhoto } from '../Receipt/ReceiptPhoto';

/** The receipt is there already; only what its types ask for may be missing. */
const readTypes = async () => ({
  types:
    (await readList<ExpenseType>(exp.expenseSetupExpTypeListGet(), {
      kept: ({ expenseSetup }) => expenseSetup.expTypeList,
    })) ?? [],
});

/** One receipt to read. */
export default function ReceiptDetail({ route }: ScreenProps<'ReceiptDetail'>) {
  const { head = {}, lines, attaches } = route.params.receipt;
  const { expTypeId, expTypeName, amount, billingDate } = head;
  const [photo] = attaches ?? [];

  const entries = (line: ReceiptLine, types: ExpenseType[]) => (
    <ReadRows
      rows={readEntries({ columns: columnsOf(types, line.expTypeId), owner: 'receipt', values: line })}
    />
  );

  return (
    <Loaded load={readTypes}>
      {({ types }) => (
        <ScrollView>
          <Divider />
          <ExpenseTypeRow expTypeId={expTypeId} expTypeName={expTypeName || '(明细)'} />
          <ReadRows
            rows={[
              ['金额', yuan(amount)],
              ['合计金额', yuan(amount)],
            ]}
          />
          <Divider />
          <ReadRows rows={[['日期', getDate(billingDate)]]} />
          {lines && lines.length > 1
            ? lines.map((line, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: nobody moves them
                <Fragment key={place}>
                  <Divider />
                  <HeadingRow title={`#${place + 1}明细`} />
                  <ExpenseTypeRow {...line} />
                  <ReadRows rows={[['金额', yuan(line.amount)]]} />
                  {entries(line, types)}
                </Fragment>
              ))
            : entries(lines?.[0] ?? {}, types)}
          <Divider />
          <ReceiptPhoto path={photo?.filePath} fileName={photo?.fileName} ratio={1} />
          <ListFooter />
        </ScrollView>
      )}
    </Loaded>
  );
}
