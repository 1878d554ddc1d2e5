import { DOMImplementation, DOMParser } from '@xmldom/xmldom';

/** The XML of a browser, as far as strophe.js needs it on a phone. */
const implementation = new DOMImplementation();

const XHTML = 'http://www.w3.org/1999/xhtml';

/** What is no XML gives a document that says so; the library would throw. */
class BrowserParser {
  parseFromString(text: string) {
    try {
      return new DOMParser({ onError: () => {} }).parseFromString(text, 'text/xml');
    } catch (error) {
      const failure = implementation.createDocument(XHTML, 'parsererror', null);
      failure.documentElement?.appendChild(failure.createTextNode(String(error)));
      return failure;
    }
  }
}

// No more than this of a document: other libraries take a whole one for a sign that they run in a browser.
Object.assign(globalThis, { DOMParser: BrowserParser, document: { implementation } });

Object.defineProperty(XMLHttpRequest.prototype, 'responseXML', {
  get(this: XMLHttpRequest) {
    return this.responseText ? new BrowserParser().parseFromString(this.responseText) : null;
  },
});
