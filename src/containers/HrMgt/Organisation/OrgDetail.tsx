import { useEffect, useState } from 'react';
import { SegmentedFilter } from '../../../components/list/SegmentedFilter';
import { isSameId } from '../../../helpers/idString';
import { run, useStore } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { DatedPage } from '../Dated/DatedPage';
import { managerKind, readManagement } from './managers';
import { unitKind } from './units';

/** A unit, and who is in charge of it. */
export default function OrgDetail({ route }: ScreenProps<'OrgDetail'>) {
  const { orgId, orgName = '部门' } = route.params;
  const read = useStore(({ org }) => org.orgDetail);
  const [tab, setTab] = useState('OrgBasicInfo');
  const model = useStore(({ system }) => system.domainOptions.pos_management_model);
  useEffect(() => void run(readManagement()), []);
  // The unit may have been renamed from this screen.
  const isRead = route.params.orgName && isSameId(read?.orgId, orgId);
  useHeader({ title: (isRead && read?.name) || orgName });

  const tabs = [
    { key: 'OrgBasicInfo', title: '基本信息' },
    { key: 'OrgManager', title: model === 1 ? '负责岗位' : '负责人' },
  ];
  return (
    <SegmentedFilter tabs={tabs} activeKey={tab} onChange={setTab}>
      <DatedPage kind={unitKind} id={orgId} isTab />
      <DatedPage kind={managerKind} id={orgId} isTab />
    </SegmentedFilter>
  );
}
