import { type Reply, refusalReply } from './Reply';

/** Given the way to serve a request properly, gives the reply to send, or none to cut the connection. */
type Fault = (serve: () => Reply) => Reply | undefined | Promise<Reply>;

/**
 * Misbehaviour that tests order for the next requests to a path, written as in the route ("/player", "/json").
 * Each order holds for `times` requests (`Infinity`: until `clear`); orders for one path take turns.
 */
export class Faults {
  private orders: { path: string; times: number; fault: Fault }[] = [];

  /** Serves the request, but holds the answer back until the returned function is called. */
  answerLate(path: string, times = 1): () => void {
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.order(path, times, (serve) => {
      const reply = serve();
      return released.then(() => reply);
    });
    return release;
  }

  /** Cuts the connection without serving the request. */
  drop(path: string, times = 1): void {
    this.order(path, times, () => undefined);
  }

  /** Serves the request, and then cuts the connection. */
  loseAnswer(path: string, times = 1): void {
    this.order(path, times, (serve) => void serve());
  }

  /** Answers with an envelope of that result code. */
  fail(path: string, code: number, times = 1): void {
    this.order(path, times, () => refusalReply(code, 'Refused on order'));
  }

  /** Answers as a gateway does whose server is down. */
  answerHtml(path: string, times = 1): void {
    this.order(path, times, () => ({ status: 502, type: 'text/html', body: '<html><h1>502 Bad Gateway</h1></html>' }));
  }

  answerRaw(path: string, body: string, times = 1): void {
    this.order(path, times, () => ({ status: 200, type: 'application/json', body }));
  }

  /** Hands out a picture of the image store, which otherwise has none: "/premium_ball_1_field1.png". */
  answerPicture(path: string, png: Uint8Array): void {
    this.order(path, Number.POSITIVE_INFINITY, () => ({ status: 200, type: 'image/png', body: png }));
  }

  clear(): void {
    this.orders = [];
  }

  take(path: string): Fault | undefined {
    const order = this.orders.find((each) => each.path === path && each.times > 0);
    if (order) order.times--;
    return order?.fault;
  }

  private order(path: string, times: number, fault: Fault): void {
    this.orders.push({ path, times, fault });
  }
}
