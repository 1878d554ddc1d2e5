import { Fragment, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { HeadingRow } from '../../components/form/HeadingRow';
import type { Icon } from '../../components/icons';
import { MenuRow } from '../../components/list/MenuRow';
import { Divider, ListFooter } from '../../components/Spacers';
import type { RouteName, Routes } from '../../navigation/routes';
import { openEntry } from './openEntry';

type Target = {
  [Name in RouteName]: {
    route: Name;
  } & (undefined extends Routes[Name] ? { params?: Routes[Name] } : { params: Routes[Name] });
}[RouteName];

/** A row that names no route stands for something that only the desktop client has, and so does a title alone. */
export type MenuEntry =
  | string
  | ({ title: string; note?: string; Icon?: Icon } & (Target | { route?: undefined; params?: undefined }));

export interface MenuGroup {
  heading?: string;
  /** What is not offered is false. */
  entries: (MenuEntry | false)[];
}

interface Props {
  groups: MenuGroup[];
  /** Stands above the groups. */
  children?: ReactNode;
}

/** Leads to other screens, group by group. */
export const MenuPage = ({ groups, children }: Props) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    {children}
    {groups.map(({ heading, entries }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: groups never move
      <Fragment key={place}>
        <Divider />
        {heading && <HeadingRow title={heading} />}
        {entries.map((entry) => {
          if (!entry) return null;
          const row = titled(entry);
          return <Row key={`${row.title} ${row.note}`} {...row} />;
        })}
      </Fragment>
    ))}
    <ListFooter />
  </ScrollView>
);

type Titled = Exclude<MenuEntry, string>;
const titled = (entry: MenuEntry): Titled => (typeof entry === 'string' ? { title: entry } : entry);

const Row = ({ Icon, note, ...entry }: Titled) => (
  <MenuRow
    icon={Icon && <Icon width={20} />}
    title={entry.title}
    note={note}
    onPress={() => openEntry(entry)}
  />
);
