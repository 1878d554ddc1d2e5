import { DOMParser, type Element } from '@xmldom/xmldom';

const escapeXml = (text: string) => text.replace(/[&<>"]/g, (char) => `&#${char.charCodeAt(0)};`);

type Attributes = Record<string, string | number | undefined>;

/** An element as text. Its content is markup already. */
export function element(name: string, attributes: Attributes, ...content: string[]): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${escapeXml(String(value))}"`);
  return `<${name}${written.join('')}>${content.join('')}</${name}>`;
}

export const textElement = (name: string, text: string) => element(name, {}, escapeXml(text));

/** Nothing when the text is no XML. */
export function parse(text: string): Element | null {
  try {
    return new DOMParser({ onError: () => {} }).parseFromString(text, 'text/xml').documentElement;
  } catch {
    return null;
  }
}

export const childElements = ({ childNodes }: Element) =>
  Array.from(childNodes).filter((node) => node.nodeType === node.ELEMENT_NODE) as Element[];

export const childElement = (parent: Element, name: string) =>
  childElements(parent).find(({ tagName }) => tagName === name);
