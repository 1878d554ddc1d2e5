import { readableXml } from '@vorund/korvo-basic-model/lib/im/characters';

const answer = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'responseXML');

/** A browser gives no document at all for a text with a single character that XML forbids. */
Object.defineProperty(XMLHttpRequest.prototype, 'responseXML', {
  get(this: XMLHttpRequest) {
    const strict = answer?.get?.call(this);
    if (strict || !this.responseText) return strict;
    const document = new DOMParser().parseFromString(readableXml(this.responseText), 'text/xml');
    return document.querySelector('parsererror') ? null : document;
  },
});
