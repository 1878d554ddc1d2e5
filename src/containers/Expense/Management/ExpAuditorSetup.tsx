import type { ParticipantList } from '@vorund/korvo-exp-model/lib/records/approval';
import { useState } from 'react';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { perform } from '../../../helpers/perform';
import { pick } from '../../../navigation/pick';
import { type Auditor, hasAuditors, namedAuditors } from './auditors';
import {
  ADVANCES,
  type AuditSetting,
  type AuditStep,
  REPORTS,
  readAuditors,
  settingAuditors,
} from './auditSteps';

interface Props {
  setting: AuditSetting;
  onDone(): void;
}

/** Asks who audits reports, then who audits advances. */
export function ExpAuditorSetup({ setting, onDone }: Props) {
  const [isSecond, setSecond] = useState(false);
  const [auditors, setAuditors] = useState(() => namedAuditors(setting.reports));
  const [approvers, setApprovers] = useState(() => namedAuditors(setting.advances));
  return isSecond ? (
    <Page
      key="advances"
      step={ADVANCES}
      held={setting.advances}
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
      held={setting.reports}
      auditors={auditors}
      next="下一步"
      onNext={() => setSecond(true)}
      onChange={setAuditors}
    />
  );
}

interface PageProps {
  step: AuditStep;
  /** What the company has settled already. */
  held?: ParticipantList;
  auditors: Auditor[];
  next: string;
  onNext(): void;
  onBack?(): void;
  onChange(auditors: Auditor[]): void;
}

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

  /** Saves nothing that was not edited: an empty list may stand for auditors who are found by their role. */
  async function leave(go: () => void) {
    onChange(chosen);
    go();
    if (form.isEdited && (await perform(settingAuditors(step, chosen)))) await readAuditors(step);
  }

  const isSettled = chosen.length > 0 || Boolean(!form.isEdited && held && hasAuditors(held));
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
