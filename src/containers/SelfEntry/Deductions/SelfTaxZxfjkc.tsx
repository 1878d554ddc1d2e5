import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { useState } from 'react';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { useWhenCurrent } from '../../../components/list/OpensForms';
import { read } from '../../../helpers/read';
import { navigation } from '../../../navigation/navigation';
import { useHeader } from '../../../navigation/useHeader';
import { DeductionYearPage } from './DeductionYearPage';
import { readYears, thisYear } from './declaration';
import { type Counts, SPOUSE } from './deductionKinds';
import { takesDeclarations } from './takesDeclarations';

/** The deductions that the company has of the employee, to read. */
export default function SelfTaxZxfjkc() {
  const [chosen, choose] = useState<number>();

  async function load(): Promise<FiledYear | undefined> {
    const [years, canDeclare] = await Promise.all([readYears(), takesDeclarations()]);
    if (!years) return;
    const year = chosen ?? years[0] ?? thisYear();
    if (!years.length) return { canDeclare, year, years, counts: {} };
    const answer = await read(payroll.taxZxfjkcPersonGet({ context: 'self', year }));
    return answer && { canDeclare, year, years, counts: answer.data ?? {} };
  }

  return (
    <Loaded key={chosen} load={load}>
      {(filed) => <Year {...filed} choose={choose} />}
    </Loaded>
  );
}

interface FiledYear {
  year: number;
  years: number[];
  counts: Counts;
  /** The company takes others from its people. */
  canDeclare: boolean;
}

function Year({ canDeclare, choose, ...filed }: FiledYear & { choose(year: number): void }) {
  const declare = () => navigation.navigate('SelfTaxZxfjkcEntry');
  useHeader({
    right: useWhenCurrent(canDeclare ? <HeaderTextButton title="填报" onPress={declare} /> : undefined),
  });
  return (
    <DeductionYearPage
      {...filed}
      onYear={choose}
      // The company tells how many children are educated, and not how many there are.
      family={[SPOUSE]}
      open={({ filedRoute }) => navigation.navigate(filedRoute, { year: filed.year })}
    />
  );
}
