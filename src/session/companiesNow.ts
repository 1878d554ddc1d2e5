import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { readList } from '../helpers/read';

/** Which companies a person belongs to, in words; nothing when it cannot be read. */
export async function companiesNow() {
  const companies = await readList(basic.userMyCompanyListGet());
  return companies && `您现在的企业：${companies.map(({ name }) => name).join('、') || '无'}`;
}
