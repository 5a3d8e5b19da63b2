import type { ServiceRequest } from './readRequest';

/** What a test wants of the next answers of a path. */
export interface NextAnswer {
  /** Milliseconds to wait first. */
  readonly delay?: number;
  /** HTTP status of the answer. */
  readonly status?: number;
  /** Sent in place of the real answer, which is then never worked out: a text as it stands, the rest as JSON. */
  readonly answer?: unknown;
  /** Cuts the connection in place of an answer. */
  readonly drop?: boolean;
  /** Cuts the connection as soon as so many bytes of the request's body have come. */
  readonly dropAfter?: number;
  /** How many answers this holds for; 1 when it isn't said. */
  readonly times?: number;
}

const SECRET = /password|token|authcode|verifier|cookie|secret/i;

/** The tests' side door: what was asked, and what is to go wrong. */
export class Switches {
  private readonly requests: Pick<ServiceRequest, 'method' | 'path' | 'body'>[] = [];
  private readonly orders: { readonly path: string; readonly answer: NextAnswer; left: number }[] = [];

  note({ method, path, body }: ServiceRequest) {
    this.requests.push({ method, path, body: hideSecrets(body) });
    if (this.requests.length > 10_000) this.requests.splice(0, 5_000);
  }

  received(method: string, path: string): unknown[] {
    return this.requests
      .filter((request) => request.method === method && request.path === path)
      .map(({ body }) => body);
  }

  /** Gives a way to end it early. */
  order(path: string, answer: NextAnswer): () => void {
    const order = { path, answer, left: answer.times ?? 1 };
    this.orders.push(order);
    return () => {
      const index = this.orders.indexOf(order);
      if (index >= 0) this.orders.splice(index, 1);
    };
  }

  take(path: string): NextAnswer | null {
    const index = this.orders.findIndex((order) => isMeant(order.path, path));
    const order = this.orders[index];
    if (!order) return null;
    order.left -= 1;
    if (order.left <= 0) this.orders.splice(index, 1);
    return order.answer;
  }
}

function hideSecrets(body: ServiceRequest['body']): ServiceRequest['body'] {
  const text = JSON.stringify(body, (name, value: unknown) => (SECRET.test(name) ? '…' : value));
  return JSON.parse(text) as ServiceRequest['body'];
}

/** An order for "/uploads/*" holds for whatever lies below. */
function isMeant(ordered: string, path: string): boolean {
  return ordered.endsWith('/*') ? path.startsWith(ordered.slice(0, -1)) : ordered === path;
}
