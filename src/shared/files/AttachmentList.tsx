import { FormFieldRow } from '../../components/form/FormFieldRow';
import { IconAttachment } from '../../components/icons';
import { opensFiles } from '../../platform/files';
import type { StoredFile } from '../../platform/files/types';
import { openAttachment } from './openAttachment';

/** The row of one attached file. It can be pressed where the device can open files. */
export function AttachmentList({ file }: { file: StoredFile }) {
  return (
    <FormFieldRow
      icon={<IconAttachment width={15} />}
      titleWidth={0}
      value={file.fileName ?? ''}
      onPress={opensFiles ? () => openAttachment(file) : undefined}
    />
  );
}
