import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PayOrgBankAccount } from '@vorund/korvo-hr-model/lib/records/org';
import { useEffect, useState } from 'react';
import { type ChosenRow, membersOf } from '../../components/form/choices';
import { isOn } from '../../components/form/flags';
import { isSameId } from '../../helpers/idString';
import { readList, readRecord } from '../../helpers/read';

interface PayingBank extends PayOrgBankAccount {
  province: { id?: ChosenRow['id']; name?: string };
}

/** The account that the company pays from, with the province where the company is registered. */
async function readPayingBank(): Promise<PayingBank | undefined> {
  const company = await readRecord(hr.systemCompany());
  if (!company) return;
  const accounts = await readList(hr.orgPayOrgBankAccountListGet({ orgId: company.orgId }));
  const account = accounts?.find(({ isPrimary }) => isOn(isPrimary));
  const { provinceId, provinceName } = company.regRegion ?? {};
  return account && { ...account, province: { id: provinceId, name: provinceName } };
}

/**
 * Gives what a bank that a person chooses changes in the form of an account: with the company's own bank come the branch
 * and the province, as most people have theirs there.
 */
export function useBankChoice() {
  const [paying, setPaying] = useState<PayingBank>();
  useEffect(() => void readPayingBank().then(setPaying), []);
  return (bank: ChosenRow | null) => ({
    ...membersOf('bankType', bank),
    ...(paying &&
      isSameId(bank?.id, paying.bankTypeId) && {
        bankName: paying.bankName,
        ...membersOf('provinceRegion', paying.province),
      }),
  });
}
