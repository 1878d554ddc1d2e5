import { Children, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from './theme';

export interface TabsProps {
  tabs?: { key: string; title: string }[];
  /** The screen keeps it, and changes it when `onChange` tells of a press. */
  activeKey?: string;
  initialActiveKey?: string;
  onChange?(key: string, index: number): void;
  /** One page for each tab. */
  children?: ReactNode;
}

/** Shows one page. Those that were shown before stay as they were left. */
export function TabPages({ tabs = [], activeKey, initialActiveKey, children }: TabsProps) {
  const shown = Math.max(
    tabs.findIndex(({ key }) => key === (activeKey ?? initialActiveKey)),
    0,
  );
  const opened = useRef(new Set<number>()).current.add(shown);
  return (
    <View style={styles.pages}>
      {Children.map(children, (page, index) => (
        <View style={index === shown ? styles.pages : styles.hidden}>{opened.has(index) && page}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1, backgroundColor: color.ground },
  hidden: { display: 'none' },
});
