import { Loaded } from '../../components/Loaded';
import { Divider } from '../../components/Spacers';
import type { ScreenProps } from '../../navigation/routes';
import { DetailPage } from './DetailPage';
import { OwnComments } from './OwnComments';
import { payAskRows, readPayAsk } from './payAsk';
import { ReadRows } from './ReadRows';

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
