import * as Icons from '../../components/icons';
import { fileTypeOf } from '../../platform/files/names';

const ICONS: Record<string, Icons.Icon> = {
  doc: Icons.IconFileWord,
  docx: Icons.IconFileWord,
  xls: Icons.IconFileExcel,
  xlsx: Icons.IconFileExcel,
  ppt: Icons.IconFilePpt,
  pptx: Icons.IconFilePpt,
  jpg: Icons.IconFileImage,
  png: Icons.IconFileImage,
  bmp: Icons.IconFileImage,
  zip: Icons.IconFileZip,
  rar: Icons.IconFileZip,
  txt: Icons.IconFileText,
  pdf: Icons.IconFilePdf,
};

/** A name without a point tells no type, and has no icon. */
export function fileIcon(name?: string): Icons.Icon | undefined {
  const fileType = fileTypeOf(name);
  return fileType ? (ICONS[fileType] ?? Icons.IconFileUnknown) : undefined;
}
