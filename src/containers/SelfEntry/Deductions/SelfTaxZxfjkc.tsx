import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { useState } from 'react';
import { Loaded } from '../../../components/list/Loaded';
import { read } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { DeductionYearPage } from './DeductionYearPage';
import { readYears, thisYear } from './declaration';

/** The deductions that the company has of the employee, to read. */
export default function SelfTaxZxfjkc({ navigation }: ScreenProps<'SelfTaxZxfjkc'>) {
  const [chosen, choose] = useState<number>();

  async function load() {
    const years = await readYears();
    if (!years) return;
    const year = chosen ?? years[0] ?? thisYear();
    if (!years.length) return { year, years, counts: {} };
    const answer = await read(payroll.taxZxfjkcPersonGet({ context: 'self', year }));
    return answer && { year, years, counts: answer.data ?? {} };
  }

  return (
    <Loaded key={chosen} load={load}>
      {({ year, years, counts }) => (
        <DeductionYearPage
          {...{ year, years, counts }}
          onYear={choose}
          open={({ filedRoute }) => navigation.navigate(filedRoute, { year })}
        />
      )}
    </Loaded>
  );
}
