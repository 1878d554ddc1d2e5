/** The real one: tests put another in its place. */
const { fetch } = globalThis;

/** As much of the browser's XMLHttpRequest as strophe.js needs, for Node. */
export class XmlHttpRequest {
  readyState = 0;
  status = 0;
  responseText = '';
  onreadystatechange = () => {};
  private url = '';
  private readonly aborter = new AbortController();

  open(_method: string, url: string) {
    this.url = url;
    this.readyState = 1;
  }

  setRequestHeader() {}

  getAllResponseHeaders = () => '';

  abort() {
    this.aborter.abort();
  }

  async send(body: string) {
    try {
      const headers = { 'Content-Type': 'text/xml; charset=utf-8' };
      const response = await fetch(this.url, { method: 'POST', headers, body, signal: this.aborter.signal });
      this.responseText = await response.text();
      this.status = response.status;
    } catch {
      this.status = 0;
    }
    this.readyState = 4;
    this.onreadystatechange();
  }

  get responseXML() {
    return this.responseText ? new DOMParser().parseFromString(this.responseText, 'text/xml') : null;
  }
}
