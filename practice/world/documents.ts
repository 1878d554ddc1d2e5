import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { Refusal } from '../refusal';
import { submit } from './approvals';
import type { ApprovalRequest, Company, Employee, FiledDocument } from './company';

interface NewDocument extends Pick<ApprovalRequest, 'transId' | 'summary'> {
  /** "差旅申请" */
  kind: string;
  content: object;
}

export function fileDocument(
  company: Company,
  applicant: Employee,
  { transId, kind, summary, content }: NewDocument,
  approverUserIds: string[],
  reviewerUserIds: string[] = [],
) {
  const subject = `${applicant.fullname}的${kind}`;
  const application = { transId, objectId: company.newId(), subject, summary, applicant };
  const request = submit(company, application, approverUserIds, reviewerUserIds);
  company.documents.push({ content, request });
  return request;
}

export function findDocument({ documents }: Company, transId: TransId, id: unknown): FiledDocument {
  const found = documents.find(
    ({ request }) => request.transId === transId && request.objectId === String(id),
  );
  if (!found) throw new Refusal('该申请不存在或已被撤销');
  return found;
}
