import { HeadingRow } from '../../../components/form/HeadingRow';
import { Divider } from '../../../components/Spacers';
import { AddButton } from '../../../shared/records/RecordHeader';
import { inPlace } from '../Held/inPlace';
import type { Part } from './part';

/** Some records under their name, with the way to add one. */
export const PartSection = ({ title, rows, add }: Part & { title: string }) => (
  <>
    <Divider />
    <HeadingRow title={title}>{add && <AddButton isInRow what={title} onPress={add} />}</HeadingRow>
    {inPlace(rows)}
  </>
);
