import type { NamedCompany } from '@vorund/korvo-basic-model/lib/records/session';
import dayjs from 'dayjs';
import { listOf } from '../helpers/records';

const age = ({ regTime }: NamedCompany) => dayjs().diff(regTime ?? 0);

/** The one that was registered last, in whatever order they come. */
export const newestCompany = (companies: NamedCompany[] | null) =>
  listOf(companies).sort((a, b) => age(a) - age(b))[0];
