import { placeholderFor } from './FormRow';
import { amountFault, wholeNumberFault } from './numbers';
import { isEmpty, type PlacedRow } from './placedRows';

const TYPED = ['text', 'longText', 'amount', 'wholeNumber'];

/** What is wrong with each row. All rules are asked, so there may be several messages. */
export function faultsOf(rows: PlacedRow[]): Record<string, string[]> {
  const faults = rows.map((row) => {
    const { name, value, required, check } = row;
    const usual = placeholderFor(TYPED.includes(row.row) ? 'type' : 'choose', true);
    const missing = required && isEmpty(value) && (required === true ? usual : required);
    const messages = [missing, numberFault(row), check?.(value)];
    return [name, messages.filter((message) => typeof message === 'string')] as const;
  });
  return Object.fromEntries(faults.filter(([, messages]) => messages.length > 0));
}

function numberFault(row: PlacedRow) {
  const { value } = row;
  if (row.row === 'amount' && (row.required || !isEmpty(value))) return amountFault(value, row);
  if (row.row === 'wholeNumber' && !isEmpty(value)) return wholeNumberFault(value, row);
}
