import List from '@ant-design/react-native/es/list';
import type { ComponentProps } from 'react';
import { Image, ScrollView } from 'react-native';
import { AppText } from '../../../components/AppText';
import { ICON } from '../samples';
import { useKitIcons } from './useKitIcons';

const { Item } = List;
const { Brief } = Item;

type Items = Omit<ComponentProps<typeof Item>, 'ref'>[];

const press = () => {};

const BRIEF = '辅助文字内容';

const twoLines = [
  <AppText key="text" style={{ textAlign: 'right' }}>
    内容内容
  </AppText>,
  <Brief key="brief" style={{ textAlign: 'right' }}>
    {BRIEF}
  </Brief>,
];

const BASIC: Items = [
  { children: '标题文字点击无反馈，文字超长则隐藏，文字超长则隐藏' },
  { children: '文字超长折行'.repeat(5), wrap: true },
  { children: '标题文字', extra: '箭头向右', arrow: 'horizontal', disabled: true, onPress: press },
  { children: '标题文字', extra: '箭头向下', arrow: 'down', onPress: press },
  { children: '标题文字', extra: '箭头向上', arrow: 'up', onPress: press },
  { children: '标题文字', extra: '没有箭头', arrow: 'empty' },
  { children: '垂直居中对齐', extra: twoLines, multipleLine: true },
  {
    children: ['垂直居中对齐', <Brief key="brief">{BRIEF}</Brief>],
    extra: '内容内容',
    multipleLine: true,
  },
  {
    children: ['顶部对齐', <Brief key="long">{BRIEF.repeat(4)}</Brief>, <Brief key="brief">{BRIEF}</Brief>],
    extra: '文字超长折行'.repeat(7),
    arrow: 'horizontal',
    multipleLine: true,
    wrap: true,
    align: 'top',
    onPress: press,
  },
  { children: '底部对齐', extra: twoLines, multipleLine: true, align: 'bottom' },
];

const WITH_PICTURES: Items = [
  { children: 'thumb', thumb: ICON },
  { children: 'thumb', thumb: ICON, arrow: 'horizontal', onPress: press },
  {
    children: 'extra为Image',
    extra: <Image source={{ uri: ICON }} style={{ width: 29, height: 29 }} />,
    arrow: 'horizontal',
    onPress: press,
  },
];

// biome-ignore lint/suspicious/noArrayIndexKey: they never move
const itemsOf = (items: Items) => items.map((item, place) => <Item key={place} wrap={false} {...item} />);

export default function KitListExample() {
  useKitIcons();
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <List renderHeader="basic">{itemsOf(BASIC)}</List>
      <List renderHeader="带缩略图">{itemsOf(WITH_PICTURES)}</List>
    </ScrollView>
  );
}
