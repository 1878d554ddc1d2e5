import type { SupportShare } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { ScrollView } from 'react-native';
import { FormFieldRow } from '../../../../components/form/FormFieldRow';
import { HeadingRow } from '../../../../components/form/HeadingRow';
import { Divider, ListFooter } from '../../../../components/Spacers';
import { PartSection } from '../PartSection';
import type { Part } from '../part';
import { isAlone, shareText } from './sharing';

interface Props {
  elders: Part;
  supporters: Part;
  share?: SupportShare;
  editShare?(): void;
}

/** Whom somebody supports, with whom, and how they share. An only child supports them alone. */
export const SupportSections = ({ elders, supporters, share, editShare }: Props) => (
  <ScrollView>
    <PartSection title="被赡养人" {...elders} />
    {!isAlone(share) && <PartSection title="共同赡养人" {...supporters} />}
    <Divider />
    <HeadingRow title="分摊" />
    <FormFieldRow titleWidth={0} value={shareText(share)} onPress={editShare} />
    <ListFooter />
  </ScrollView>
);
