import { readableXml } from '@vorund/korvo-basic-model/lib/im/characters';
import { DOMImplementation, DOMParser } from '@xmldom/xmldom';

/** The XML of a browser, as far as strophe.js needs it on a phone. */
const implementation = new DOMImplementation();

function parse(text: string) {
  try {
    return new DOMParser({ onError: () => {} }).parseFromString(text, 'text/xml');
  } catch {
    return null;
  }
}

/** A document that says so stands for what is no XML. */
function failure() {
  const document = implementation.createDocument('http://www.w3.org/1999/xhtml', 'parsererror', null);
  document.documentElement?.appendChild(document.createTextNode('no XML'));
  return document;
}

class BrowserParser {
  parseFromString = (text: string) => parse(text) ?? failure();
}

// No more than this of a document: other libraries take a whole one for a sign that they run in a browser.
Object.assign(globalThis, { DOMParser: BrowserParser, document: { implementation } });

Object.defineProperty(XMLHttpRequest.prototype, 'responseXML', {
  get(this: XMLHttpRequest) {
    return parse(readableXml(this.responseText));
  },
});
