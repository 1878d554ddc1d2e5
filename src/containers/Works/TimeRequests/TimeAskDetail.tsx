import { Loaded } from '../../../components/list/Loaded';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { readTimeAsk } from './readTimeAsk';
import { TimeAskView } from './TimeAskView';
import { timeAskName } from './timeAskKinds';

export default function TimeAskDetail({ navigation, route }: ScreenProps<'TimeAskDetail'>) {
  async function load() {
    const detail = await readTimeAsk(route.params.id);
    if (detail) navigation.setOptions({ title: `${timeAskName(detail)}申请` });
    return detail;
  }

  return (
    <Loaded load={load}>
      {(detail) => (
        <DetailPage request={detail.request}>
          <TimeAskView detail={detail} />
        </DetailPage>
      )}
    </Loaded>
  );
}
