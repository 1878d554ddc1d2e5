import { useNavigation } from '@react-navigation/native';
import { Fragment, type ReactNode, useState } from 'react';
import { BottomTabs } from '../../components/BottomTabs';
import { HeaderCloseButton } from '../../components/HeaderButtons';
import { useWhenCurrent } from '../../components/list/OpensForms';
import { useHeader } from '../../navigation/useHeader';
import { AddButton } from '../records/RecordHeader';

export interface HomeTab {
  key: string;
  title: string;
  /** The header's title, where it says more than the tab's. */
  heading?: string;
  onAdd?(): void;
  page: ReactNode;
}

interface Props {
  tabs: HomeTab[];
  /** Told of each change of the tab. */
  onChange?(key: string): void;
}

/** Where an area of the management begins. A page is made when its tab is first opened, and then kept. */
export function ManagementHome({ tabs, onChange }: Props) {
  const navigation = useNavigation();
  const [activeKey, setActiveKey] = useState(tabs[0].key);
  const { title, heading = title, onAdd } = tabs.find(({ key }) => key === activeKey) ?? tabs[0];
  const add = useWhenCurrent(onAdd && <AddButton what={title} onPress={onAdd} />);
  useHeader({
    title: heading,
    left: add ?? null,
    right: <HeaderCloseButton onPress={navigation.goBack} />,
  });

  return (
    <BottomTabs
      tabs={tabs}
      activeKey={activeKey}
      onChange={(key) => {
        setActiveKey(key);
        onChange?.(key);
      }}
    >
      {tabs.map(({ key, page }) => (
        <Fragment key={key}>{page}</Fragment>
      ))}
    </BottomTabs>
  );
}
