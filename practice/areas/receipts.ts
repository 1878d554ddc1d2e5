import type { Receipt, Recognition } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { KeptReceipt, RunningRecognition } from '../world/company';
import { isWithin } from '../world/dates';
import { isReported, keepReceipt, readReceipt, withTotal } from '../world/receipts';
import type { Session } from '../world/sessions';
import { findFile } from './files';

const mine = ({ company, me }: Session) =>
  company.receipts.filter(({ owner }) => owner === me).map(({ receipt }) => receipt);

export const unreported = (session: Session) =>
  mine(session).filter((receipt) => !isReported(session.company, receipt));

function findKept({ company, me }: Session, id: unknown): KeptReceipt {
  const kept = company.receipts.find(({ owner, receipt }) => owner === me && receipt.head?.id === String(id));
  if (!kept) throw new Refusal('发票不存在或已被删除');
  return kept;
}

export const findReceipts = (session: Session, ids: unknown[]): Receipt[] =>
  ids.map((id) => findKept(session, id).receipt);

/** A photo that could not be read comes without its address. */
function keep(session: Session, receipt: Receipt) {
  const attaches = receipt.attaches?.map((file) => ({
    filePath: session.fileAddress(file.fileId ?? '', file.fileName ?? ''),
    ...file,
  }));
  return keepReceipt(session.company, session.me, { ...receipt, attaches }).head?.id;
}

const WORKING = 1;
const DONE = 2;

/** Each answer that says "wait" brings the result nearer. */
function recognitionRecord(recognition: RunningRecognition): Recognition {
  const { id, receipt } = recognition;
  return { id, receipt, status: recognition.answersToWait-- > 0 ? WORKING : DONE };
}

export const receipts = play<typeof expApi>({
  myReceiptNotReportedListGet: (_, session) => unreported(session),
  myReceiptReportedListGet: ({ dateFrom, dateTo }, session) =>
    mine(session)
      .filter((receipt) => isReported(session.company, receipt))
      .filter(({ head }) => isWithin(head?.timeInsert, dateFrom, dateTo)),
  myReceiptDetailGet: ({ receiptId }, session) => findKept(session, receiptId).receipt,
  myReceiptAdd: ({ receipt }, session) => keep(session, receipt),
  myReceiptBatchAdd: ({ receipts }, session) => receipts.map((receipt: Receipt) => keep(session, receipt)),
  myReceiptUpdate({ receipt }, session) {
    findKept(session, receipt.head.id).receipt = withTotal(receipt);
  },
  myReceiptDelete({ receiptId }, session) {
    const kept = findKept(session, receiptId);
    if (isReported(session.company, kept.receipt)) throw new Refusal('发票已放入报销单，不能删除');
    session.company.receipts.splice(session.company.receipts.indexOf(kept), 1);
  },
  /** The same number twice is odd. */
  myReceiptWarningCheck: ({ receipts }, session) =>
    receipts.map(({ id, receiptNo }: NonNullable<Receipt['head']>) => ({
      warnings: mine(session).some(
        ({ head }) => receiptNo && head?.receiptNo === receiptNo && head?.id !== id,
      )
        ? [`发票号码 ${receiptNo} 已存在`]
        : [],
    })),

  receiptRecognizeApply: ({ receiptImgIds }, session) =>
    receiptImgIds.map((fileId: string) => {
      const file = findFile(fileId);
      if (!file) throw new Refusal('请先上传发票照片');
      const filePath = session.fileAddress(fileId, file.name);
      const photo = { fileId, fileName: file.name, filePath, isReceiptImg: 1 };
      const { company } = session;
      const receipt = readReceipt(company, company.recognitions.length, [photo]);
      const recognition = { id: company.newId(), answersToWait: 0, receipt };
      company.recognitions.push(recognition);
      return recognitionRecord(recognition);
    }),
  /** People read it again: the client has to ask for the result more than once. */
  receiptRecognizeAdvanceApply({ requestIds }, { company }) {
    for (const recognition of company.recognitions) {
      if (requestIds.map(String).includes(recognition.id)) recognition.answersToWait = 2;
    }
  },
  receiptRecognizeDataGet: ({ requestIds }, { company }) =>
    company.recognitions.filter(({ id }) => requestIds.map(String).includes(id)).map(recognitionRecord),
});
