import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { OwnComments } from '../../../shared/approval/OwnComments';
import { payAskRows, readPayAsk } from './payAsk';

export default function SelfPayAskApproveDetail({ route }: ScreenProps<'SelfPayAskApproveDetail'>) {
  return (
    <Loaded load={() => readPayAsk(route.params.id)}>
      {(ask) => (
        <DetailPage request={ask.request}>
          <Divider />
          <ReadRows rows={payAskRows(ask)} />
          <OwnComments request={ask.request} />
        </DetailPage>
      )}
    </Loaded>
  );
}
