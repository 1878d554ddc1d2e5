import type { Postil } from '@vorund/korvo-exp-model/lib/records/approval';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import { Divider } from '../../components/Spacers';
import { listOf } from '../../helpers/records';

/** Who has said what to an application. */
export function PostilRows({ postils }: { postils?: Postil[] | null }) {
  const said = listOf(postils);
  if (said.length === 0) return null;
  return (
    <>
      <Divider />
      <FormFieldRow title="批注" value="" />
      {said.map(({ poster, postil }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are read whole, and one approver may say a thing twice
        <FormFieldRow key={place} titleWidth={0} value={[poster, postil].filter(Boolean).join(': ')} />
      ))}
    </>
  );
}
