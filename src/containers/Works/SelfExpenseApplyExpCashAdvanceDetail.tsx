import { Loaded } from '../../components/Loaded';
import { Divider } from '../../components/Spacers';
import type { ScreenProps } from '../../navigation/routes';
import { cashAdvanceRows, readCashAdvance } from './cashAdvance';
import { DetailPage } from './DetailPage';
import { ReadRows } from './ReadRows';

export default function SelfExpenseApplyExpCashAdvanceDetail({
  route,
}: ScreenProps<'SelfExpenseApplyExpCashAdvanceDetail'>) {
  return (
    <Loaded load={() => readCashAdvance(route.params, route.params.context)}>
      {(advance) => (
        <DetailPage request={advance.afRequest} postils={advance.postils}>
          <Divider />
          <ReadRows rows={cashAdvanceRows(advance)} />
        </DetailPage>
      )}
    </Loaded>
  );
}
