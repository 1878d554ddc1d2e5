import { flatXml, readableXml } from '@vorund/korvo-basic-model/lib/im/characters';

const answer = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'responseXML');

/** Where browsers tell that a text is no XML. Further inside, people may have written an element of that name. */
const FAULT = 'parsererror:root, :root > parsererror, :root > body > parsererror';

/** A browser gives no document at all for a text with a single character, or message, that it cannot read. */
Object.defineProperty(XMLHttpRequest.prototype, 'responseXML', {
  get(this: XMLHttpRequest) {
    const strict = answer?.get?.call(this);
    if (strict || !this.responseText) return strict;
    const document = new DOMParser().parseFromString(flatXml(readableXml(this.responseText)), 'text/xml');
    return document.querySelector(FAULT) ? null : document;
  },
});
