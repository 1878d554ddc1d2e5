import type { TimeAskDetail as Detail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { Loaded } from '../../../components/list/Loaded';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { readTimeAsk } from './readTimeAsk';
import { TimeAskView } from './TimeAskView';
import { timeAskName } from './timeAskKinds';

export default function TimeAskDetail({ route }: ScreenProps<'TimeAskDetail'>) {
  return <Loaded load={() => readTimeAsk(route.params.id)}>{(detail) => <Request detail={detail} />}</Loaded>;
}

function Request({ detail }: { detail: Detail }) {
  useHeader({ title: `${timeAskName(detail)}申请` });
  return (
    <DetailPage request={detail.request}>
      <TimeAskView detail={detail} />
    </DetailPage>
  );
}
