import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { IconSelfPersonEntry, IconSelfTaxZxfjkcEntry } from '../../components/icons';
import { Loaded } from '../../components/list/Loaded';
import { MenuRow } from '../../components/list/MenuRow';
import { OpensForms } from '../../components/list/OpensForms';
import { SegmentedFilter } from '../../components/list/SegmentedFilter';
import { WorkList } from '../../components/list/WorkList';
import { Divider } from '../../components/Spacers';
import { takesDeclarations } from './Deductions/takesDeclarations';
import { DraftCard } from './DraftCard';
import { EVENT_KINDS } from './eventKinds';
import { DRAFT, draftOf, submittedOf } from './ownChanges';
import { readOwnEvents } from './ownEvents';
import { SubmittedCard } from './SubmittedCard';

const TABS = [
  { key: 'fill', title: '填报' },
  { key: 'draft', title: '草稿' },
  { key: 'submitted', title: '已提交' },
];

const readOption = async () => ({ hasDeductions: await takesDeclarations() });

async function readDrafts() {
  const drafts = (await readOwnEvents())?.filter(({ status }) => status === DRAFT);
  return drafts?.map((draft) => {
    const ofKind = drafts.filter(({ eventType }) => eventType === draft.eventType);
    return { ...draft, canOpen: draft === draftOf(ofKind) };
  });
}

async function readSubmitted() {
  const events = await readOwnEvents();
  return events && submittedOf(events).reverse();
}

const keyOf = ({ eventType, timeInsert }: WorkEvent) => `${eventType} ${timeInsert}`;

/** What employees can enter about themselves, what of it is a draft, and what the company has received. */
export default function PersonalData() {
  const [activeKey, setActiveKey] = useState('fill');
  const { PERSON, ZXFJKC } = EVENT_KINDS;
  return (
    <SegmentedFilter tabs={TABS} activeKey={activeKey} onChange={setActiveKey}>
      <Loaded load={readOption}>
        {({ hasDeductions }) => (
          <ScrollView>
            <Divider />
            <OpensForms>
              <MenuRow icon={<IconSelfPersonEntry />} title={PERSON.title} onPress={PERSON.open} />
              {hasDeductions && (
                <MenuRow icon={<IconSelfTaxZxfjkcEntry />} title={ZXFJKC.title} onPress={ZXFJKC.open} />
              )}
            </OpensForms>
          </ScrollView>
        )}
      </Loaded>
      <WorkList load={readDrafts} idOf={keyOf} renderItem={(draft) => <DraftCard draft={draft} />} />
      <WorkList load={readSubmitted} idOf={keyOf} renderItem={(event) => <SubmittedCard event={event} />} />
    </SegmentedFilter>
  );
}
