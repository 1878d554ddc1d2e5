import type { Connection, Listener } from './transport';

const LONGEST_PAUSE = 30;
/** Seconds after which a connection has proved itself. */
const PROOF = 10;

/** Seconds before the next try, after so many failures in a row. */
const pauseAfter = (failures: number) => (failures ? Math.min(2 ** (failures - 1), LONGEST_PAUSE) : 0);

/** Holds one connection at most. One that drops is opened again, until the link is closed for good. */
export class Link {
  connection?: Connection;
  private open?: () => Connection;
  /** Counts the tries, so that nothing more is heard of an earlier one. */
  private latest = 0;
  private failures = 0;
  private isConnected = false;
  private isClosed = false;
  private pause?: ReturnType<typeof setTimeout>;
  private proof?: ReturnType<typeof setTimeout>;

  /** A first connection that fails is not tried again by itself: its password may be wrong. */
  start(connect: (listener: Listener) => Connection, listener: Listener) {
    let hasConnected = false;
    this.open = () => {
      const mine = ++this.latest;
      if (hasConnected) console.log('[@vorund/korvo-basic-model/lib/im][XMPP RECONNECTING]');
      return connect({
        ...listener,
        onStatus: (name) => {
          if (mine !== this.latest) return;
          if (name === 'CONNECTED') hasConnected = this.isConnected = true;
          listener.onStatus(name);
        },
        onEnd: () => {
          if (mine !== this.latest) return;
          clearTimeout(this.proof);
          this.isConnected = false;
          this.connection = undefined;
          listener.onEnd();
          if (hasConnected && !this.isClosed) {
            this.pause = setTimeout(() => this.retry(), pauseAfter(this.failures++) * 1000);
          }
        },
      });
    };
    this.retry();
  }

  /** Tries at once, unless the connection stands. It may have died unnoticed. */
  retry() {
    if (!this.open || this.isClosed) return;
    if (this.isConnected) return this.connection?.check();
    clearTimeout(this.pause);
    const former = this.connection;
    this.connection = this.open();
    former?.disconnect('retry');
  }

  /**
   * The connection works. If it ends soon all the same, that counts as a failure: something that was said on it may be
   * why, and will be said again.
   */
  settle() {
    clearTimeout(this.proof);
    this.proof = setTimeout(() => {
      this.failures = 0;
    }, PROOF * 1000);
  }

  close() {
    if (this.isClosed) return;
    this.isClosed = true;
    this.connection?.disconnect('no reason');
  }
}
