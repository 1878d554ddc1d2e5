import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';

/** Where a person is from, unless a record says otherwise. */
export const CHINA = { id: '156', name: '中华人民共和国' };

export const isChina = (countryId?: Id | null) => isSameId(countryId, CHINA.id);
