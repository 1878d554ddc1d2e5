import { View } from 'react-native';
import { FormFieldRow } from './form/FormFieldRow';
import { Divider } from './Spacers';

interface DetailRow {
  key: string;
  title?: string;
  titleWidth?: number;
  value?: string | number | null;
  align?: string;
}

interface Props {
  dataSource?: DetailRow[] | null;
  borderBottomEnable?: boolean;
}

/** A record to read. */
export function Detail({ dataSource = [], borderBottomEnable }: Props) {
  if (!Array.isArray(dataSource)) return null;
  return (
    <View>
      <Divider />
      {dataSource.map(({ key, align = 'right', ...row }) => (
        <FormFieldRow key={key} {...row} align={align} borderBottomEnable={borderBottomEnable} />
      ))}
    </View>
  );
}
