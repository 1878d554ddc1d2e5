import type { Employee } from '../world/company';
import type { PersonFile } from '../world/personFile';
import { keepFile } from './files';

/** The kind of paper, what stands on it, and its colours. */
const PAPERS: [pictureTypeId: number, title: string, ground: string, ink: string][] = [
  [1, '居民身份证 正面', '#dfeaf5', '#2d5b88'],
  [1, '居民身份证 背面', '#e6f0ea', '#2f6b4f'],
  [10, '毕业证书', '#f6e9e4', '#93392a'],
  [10, '学士学位证书', '#f4ecd8', '#7d5a14'],
  [42, '入职体检报告', '#f7f8fa', '#49525f'],
];

const draw = (title: string, name: string, ground: string, ink: string) => `
<svg xmlns="http://www.w3.org/2000/svg" width="856" height="540" font-family="sans-serif" fill="${ink}">
  <rect width="856" height="540" fill="${ground}"/>
  <rect x="24" y="24" width="808" height="492" fill="none" stroke="${ink}" stroke-width="4"/>
  <text x="428" y="230" font-size="72" text-anchor="middle">${title}</text>
  <text x="428" y="350" font-size="52" text-anchor="middle">${name}</text>
</svg>`;

export const handIn = ({ fullname }: Employee): NonNullable<PersonFile['copies']> =>
  PAPERS.map(([pictureTypeId, title, ground, ink]) => {
    const bytes = Buffer.from(draw(title, fullname, ground, ink));
    const name = `${title}.svg`;
    return { id: keepFile({ name, type: 'image/svg+xml', bytes }), name, size: bytes.length, pictureTypeId };
  });
