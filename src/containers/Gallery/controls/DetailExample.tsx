import { Detail } from '../../../components/Detail';

const LONG_TITLE = `标题${'很长'.repeat(10)}`;

const ROWS = [
  { key: 'short', title: '标题', value: '内容' },
  { key: 'long title', title: LONG_TITLE, value: '内容' },
  { key: 'long', title: LONG_TITLE, value: `内容${'很长'.repeat(20)}` },
];

export default function DetailExample() {
  return <Detail dataSource={ROWS} />;
}
