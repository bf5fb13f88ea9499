import { Broker } from './broker.ts';
import { Clock } from './clock.ts';
import { Faults } from './faults.ts';
import { Ledger } from './ledger.ts';
import { Prices } from './prices.ts';

/** One person with an account. Areas keep their own records beside this one, by the customer's ID. */
export interface Customer {
  ID: number;
  Email: string;
  password: string;
  /** What "api/auth/profile" answers, less what is computed. */
  profile: Record<string, unknown>;
}

export interface Session {
  customerID: number;
  expires: number;
}

/** Everything that the platform knows, in memory: gone when the server stops. */
export class World {
  readonly clock = new Clock();
  readonly faults = new Faults();
  readonly ledger = new Ledger(this.clock);
  readonly prices = new Prices(this.clock);
  readonly broker = new Broker(this);
  readonly customers: Customer[] = [];
  /** By access token. */
  readonly sessions = new Map<string, Session>();
  /**
   * What time does to a customer: interest, instalments, ends of terms. Each runs before any of their requests. What moves
   * money at a moment that has passed goes to the front: interest is paid afterwards, on all that was there by then.
   */
  readonly passing: ((customer: Customer) => void)[] = [];
  private readonly records = new Map<string, unknown>();

  /** An area's own records: made at the first question, the same ones ever after. */
  keep<Records>(name: string, make: () => Records): Records {
    if (!this.records.has(name)) this.records.set(name, make());
    return this.records.get(name) as Records;
  }

  customer(ID: number): Customer | undefined {
    return this.customers.find((customer) => customer.ID === ID);
  }

  customerByEmail(email: unknown): Customer | undefined {
    return this.customers.find((customer) => customer.Email.toLowerCase() === String(email).trim().toLowerCase());
  }

  /** Who sends a request with this token, unless it has run out. */
  signedIn(token: string | undefined): Customer | undefined {
    const session = token ? this.sessions.get(token) : undefined;
    return session && session.expires > this.clock.now() ? this.customer(session.customerID) : undefined;
  }

  /** For the developer: SMS codes, e-mails, links. */
  log = (text: string) => console.log(text);
}
