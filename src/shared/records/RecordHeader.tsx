import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useEffect } from 'react';
import { HeaderIconButton } from '../../components/HeaderButtons';
import { IconAdd, IconEllipsis } from '../../components/icons';
import { useHeader } from '../../navigation/useHeader';
import { useIsOwn } from './useIsOwn';

/** Puts a control into the header of a record, though not for people in their own. */
export function RecordHeader({ children }: { children?: ReactElement | false }) {
  const isOwn = useIsOwn();
  const navigation = useNavigation();
  // What stood there belonged to records that are gone.
  useEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
  useHeader({ right: isOwn || !children ? undefined : children });
  return null;
}

interface Props {
  onPress(): void;
}

export const MoreButton = ({ onPress }: Props) => (
  <HeaderIconButton icon={<IconEllipsis width={22} />} label="更多" onPress={onPress} />
);

export const AddButton = ({ onPress, what = '' }: Props & { what?: string }) => (
  <HeaderIconButton icon={<IconAdd width={22} />} label={`添加${what}`} onPress={onPress} />
);
