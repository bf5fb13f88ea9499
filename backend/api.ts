import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Lines, Talk } from './lines.ts';
import type { Customer, World } from './world.ts';

// biome-ignore lint/suspicious/noExplicitAny: bodies are checked by the rules that read them
type Loose = any;

export interface Call {
  customer: Customer;
  body: Loose;
  query: Record<string, string | undefined>;
  params: Record<string, string>;
  headers: Record<string, string | undefined>;
}

/** A refusal, thrown from any rule. `body` is what the application reads its sentence from. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`refused with ${status}`);
  }
}

/** As the "api/" group refuses. */
export const refuse = (Code: number, Message: string, status = 400, Detail = '') =>
  new Refusal(status, { Error: { Code, Message, Detail } });
/** As most other groups do. */
export const refuseLower = (code: number | string, message: string, status = 400) =>
  new Refusal(status, { error: { code, message } });
/** As those do that put nothing around their answers: lending, the exchange, the card. */
export const refuseFlat = (code: string, message: string, status = 400) => new Refusal(status, { code, message });

/** An answer that is sent as it stands, without the envelope. */
export class Raw {
  constructor(readonly body: unknown) {}
}

/** What is no JSON: a web page, a document, a picture. */
export class Content {
  constructor(
    readonly body: string | Buffer,
    readonly type = 'text/html; charset=utf-8',
    readonly headers: Record<string, string> = {},
    readonly status = 200,
  ) {}
}

/** One page of a list, of which `size` rows are given where nobody says how many. */
export function pageOf<Row>(rows: Row[], query: Call['query'], size: number): Row[] {
  const limit = Number(query.page_size ?? query.limit ?? query.rows ?? size) || size;
  const page = Math.max(Number(query.page ?? 1) || 1, 1);
  return rows.slice((page - 1) * limit, page * limit);
}

/** One page of a list, with the number of all rows. */
export const paged = (rows: unknown[], query: Call['query'], size = 20): Raw =>
  new Raw({ Result: pageOf(rows, query, size), Count: rows.length });
/** As rewards tell it. */
export const pagedLower = (rows: unknown[], query: Call['query'], size = 20) => ({
  count: rows.length,
  results: pageOf(rows, query, size),
});

type Rule<Given> = (call: Given) => unknown;
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const text = (value: unknown): string | undefined => (Array.isArray(value) ? value[0] : value) as string | undefined;

function callOf(request: FastifyRequest, customer: Customer | undefined): Call {
  return {
    customer: customer as Customer,
    body: request.body ?? {},
    query: request.query as Call['query'],
    params: request.params as Call['params'],
    headers: Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, text(value)])),
  };
}

/** Where areas register their rules: `api.get('api/auth/profile', ({customer}) => ...)`. */
export class Api {
  constructor(
    private readonly server: FastifyInstance,
    private readonly world: World,
    private readonly lines: Lines,
  ) {}

  /** An order that arrives again, as its answer was lost on the way, gets the same answer. A refused one can be repeated. */
  private async once(key: string | undefined, carryOut: () => unknown): Promise<unknown> {
    if (!key) return carryOut();
    const answers = this.world.keep('answers', () => new Map<string, Promise<unknown>>());
    const known = answers.get(key);
    if (known) return known;
    const answer = (async () => carryOut())();
    answers.set(key, answer);
    answer.catch(() => answers.delete(key));
    return answer;
  }

  private rule(method: Method, path: string, isOpen: boolean, rule: Rule<Call>) {
    this.server.route({
      method,
      url: `/${path}`,
      handler: async (request, reply) => {
        const customer = this.world.signedIn(request.headers.authorization?.replace(/^Bearer /, ''));
        if (!customer && !isOpen) return reply.code(401).send({ Error: { Code: -1006, Message: 'Unauthorized' } });
        if (customer) for (const pass of this.world.passing) pass(customer);
        const key = text(request.headers['idempotency-key']);
        // Nobody gets the answer to another customer's order.
        const own = key && `${customer?.ID} ${key}`;
        const answer = await this.once(own, () => rule(callOf(request, customer)));
        if (answer instanceof Content) {
          return reply.code(answer.status).headers(answer.headers).type(answer.type).send(answer.body);
        }
        reply.header('content-type', 'application/json; charset=utf-8');
        return JSON.stringify(answer instanceof Raw ? answer.body : { Result: answer ?? null });
      },
    });
  }

  get = (path: string, rule: Rule<Call>) => this.rule('GET', path, false, rule);
  post = (path: string, rule: Rule<Call>) => this.rule('POST', path, false, rule);
  put = (path: string, rule: Rule<Call>) => this.rule('PUT', path, false, rule);
  delete = (path: string, rule: Rule<Call>) => this.rule('DELETE', path, false, rule);

  /** A websocket at this path and everything under it. */
  line = (path: string, talk: Talk) => this.lines.add(path, talk);

  /** For people who have not signed in; `customer` is there only when they have. */
  readonly open = {
    get: (path: string, rule: Rule<Omit<Call, 'customer'> & { customer?: Customer }>) =>
      this.rule('GET', path, true, rule),
    post: (path: string, rule: Rule<Omit<Call, 'customer'> & { customer?: Customer }>) =>
      this.rule('POST', path, true, rule),
  };
}

/** One area of the platform's rules. */
export type Area = (api: Api, world: World) => void;
