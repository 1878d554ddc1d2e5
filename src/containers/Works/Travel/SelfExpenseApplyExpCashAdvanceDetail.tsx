import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { cashAdvanceRows, readCashAdvance } from './cashAdvance';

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
