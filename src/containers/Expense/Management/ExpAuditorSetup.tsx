import type { ParticipantList } from '@vorund/korvo-exp-model/lib/records/approval';
import { isSame, takeTurns } from '@vorund/korvo-util';
import { useState } from 'react';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { idString } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { getState, perSession, useStore } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
import { pick } from '../../../navigation/pick';
import { useLeave } from '../../../navigation/useLeave';
import { NOT_SENT } from '../../../navigation/useSendAndLeave';
import { type Auditor, hasAuditors, namedAuditors } from './auditors';
import { ADVANCES, type AuditStep, REPORTS, readAuditors, settingAuditors } from './auditSteps';

/** Asks who audits reports, then who audits advances. */
export function ExpAuditorSetup({ onDone }: { onDone(): void }) {
  const [isSecond, setSecond] = useState(false);
  const { auditorUserList, approverUserList } = useStore(({ approveFlow }) => approveFlow);
  const [auditors, setAuditors] = useState(() => namedAuditors(auditorUserList ?? {}));
  const [approvers, setApprovers] = useState(() => namedAuditors(approverUserList ?? {}));
  return isSecond ? (
    <Page
      key="advances"
      step={ADVANCES}
      held={approverUserList ?? {}}
      auditors={approvers}
      next="进入报销管控"
      onNext={onDone}
      onBack={() => setSecond(false)}
      onChange={setApprovers}
    />
  ) : (
    <Page
      key="reports"
      step={REPORTS}
      held={auditorUserList ?? {}}
      auditors={auditors}
      next="下一步"
      onNext={() => setSecond(true)}
      onChange={setAuditors}
    />
  );
}

interface PageProps {
  step: AuditStep;
  /** What the company is known to have settled. */
  held: ParticipantList;
  auditors: Auditor[];
  next: string;
  onNext(): void;
  onBack?(): void;
  onChange(auditors: Auditor[]): void;
}

const idsOf = (auditors: Auditor[]) => auditors.map(({ userId }) => idString(userId));

const isHeld = (auditors: Auditor[], held: ParticipantList) =>
  isSame(idsOf(auditors), idsOf(namedAuditors(held)));

const inTurn = perSession(takeTurns);

/** Saves nothing that is kept already: an empty list may stand for auditors who are found by their role. */
const keep = (step: AuditStep, auditors: Auditor[]) =>
  // It is on its way while it waits for its turn, too: who comes back meanwhile would be asked once more.
  whilePerforming(() =>
    inTurn()(async () => {
      // The list that was sent before this one is known by now.
      const { auditorUserList, approverUserList } = getState().approveFlow;
      if (isHeld(auditors, (step.isExpAudit ? auditorUserList : approverUserList) ?? {})) return;
      await perform(settingAuditors(step, auditors));
      await readAuditors(step);
    }),
  );

function Page({ step, held, auditors, next, onNext, onBack, onChange }: PageProps) {
  const form = useRecordForm({ auditors }, () => [
    {
      row: 'people',
      field: 'auditors',
      title: step.title,
      idKey: 'userId',
      nameKey: 'fullname',
      pick: (value) => pick('EmployeeSelectModal', { multiple: true, indexKey: 'userId', value }),
    },
  ]);
  const chosen = form.values.auditors ?? [];
  useLeave({ question: form.isEdited ? NOT_SENT : undefined });

  function leave(go: () => void) {
    onChange(chosen);
    go();
    void keep(step, chosen);
  }

  const isSettled = chosen.length > 0 || (isHeld(chosen, held) && hasAuditors(held));
  return (
    <RecordForm
      form={form}
      footer={
        <BottomBar>
          {onBack && <Button title="上一步" kind="plain" onPress={() => leave(onBack)} style={{ flex: 1 }} />}
          <Button title={next} disabled={!isSettled} onPress={() => leave(onNext)} style={{ flex: 1 }} />
        </BottomBar>
      }
    />
  );
}
