import { useState } from 'react';
import { Pressable, SectionList, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { color, rowHeight, space } from '../../../components/theme';
import { SlidingRow, type SlidingRowProps } from './SlidingRow';

interface Row {
  key: string;
  text: string;
}

interface Variant {
  sections: { title?: string; data: Row[] }[];
  settingsOf(row: Row): Partial<SlidingRowProps>;
}

const rows = (count: number, before = ''): Row[] =>
  Array.from({ length: count }, (_, place) => ({ key: `${before}${place}`, text: `item #${place}` }));

const tellOpened = (key: string) => () => console.log('This row opened', key);

const VARIANTS: Record<string, Variant> = {
  BasicList: {
    sections: [{ data: rows(20) }],
    settingsOf: ({ key }) => ({ isPreviewed: key === '0', onOpen: tellOpened(key) }),
  },
  SectionList: {
    sections: [0, 1, 2, 3, 4].map((place) => ({ title: `title${place + 1}`, data: rows(5, `${place}.`) })),
    settingsOf: ({ key }) => ({ onOpen: tellOpened(key) }),
  },
  PerRowConfig: {
    sections: [{ data: rows(20) }],
    settingsOf: ({ key }) => ({
      toRight: 20 + Math.random() * 150,
      toLeft: Number(key) % 2 ? undefined : 0,
    }),
  },
};

export default function SwipeListExamples() {
  const [variant, setVariant] = useState('BasicList');
  return (
    <View style={{ flex: 1 }}>
      <View role="tablist" style={{ flexDirection: 'row' }}>
        {Object.keys(VARIANTS).map((name) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={name === variant}
            onPress={() => setVariant(name)}
            style={{
              flex: 1,
              height: rowHeight,
              alignItems: 'center',
              justifyContent: 'center',
              borderRightWidth: 1,
              borderColor: color.line,
              backgroundColor: name === variant ? color.line : color.surface,
            }}
          >
            <AppText>{name}</AppText>
          </Pressable>
        ))}
      </View>
      <SwipeList key={variant} name={variant} />
    </View>
  );
}

function SwipeList({ name }: { name: string }) {
  const { settingsOf, ...variant } = VARIANTS[name];
  const [sections, setSections] = useState(variant.sections);

  const remove = (row: Row) =>
    setSections((now) => now.map(({ title, data }) => ({ title, data: data.filter((one) => one !== row) })));

  return (
    <SectionList
      sections={sections}
      renderSectionHeader={({ section: { title } }) =>
        title ? <AppText style={{ padding: space(2) }}>{title}</AppText> : null
      }
      renderItem={({ item }) => (
        <SlidingRow
          text={`I am ${item.text} in a ${name}`}
          {...settingsOf(item)}
          onDelete={() => remove(item)}
        />
      )}
    />
  );
}
