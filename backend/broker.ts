import type { Socket } from 'node:net';
import type { Aedes, AuthenticateError, Client } from 'aedes';
import { createWebSocketStream, type WebSocket } from 'ws';
import type { Customer, World } from './world.ts';

/** Notices from the platform to everybody in the chat. */
export const systemTopic = 'Tarvelle/Group/system/message';

/** The longest thing that somebody may tell the others at once, in bytes. */
const longest = 200_000;

const refusal = (returnCode = 5): AuthenticateError => Object.assign(new Error('refused'), { returnCode });

/**
 * The chat's broker: it tells open screens what has changed. Who is signed in may come, with the token as the password,
 * as a device of their own: "1001_mobile". A device that comes again replaces its earlier connection, and one whose session
 * has ended hears nothing more.
 */
export class Broker {
  private running?: Promise<Aedes>;
  /** Whether somebody belongs to a conversation: only they listen and speak there. */
  mayJoin: (customer: Customer, topic: string) => boolean = () => false;

  /** What each device listens to. */
  private readonly topics = new Map<string, Set<string>>();

  /** With which session each line was opened. */
  private readonly tokens = new WeakMap<object, string>();

  constructor(private readonly world: World) {}

  /** Whether one of a customer's devices listens to a topic by now. */
  isHeard = (customerID: number, topic: string): boolean =>
    [...this.topics].some(([device, topics]) => device.startsWith(`${customerID}_`) && topics.has(topic));

  /** Whose line it is. It ends with its session. */
  private ownerOf(client: Client | null): Customer | undefined {
    const owner = client ? this.world.signedIn(this.tokens.get(client)) : undefined;
    if (!owner) client?.close();
    return owner;
  }
  private isMember(client: Client | null, topic: string): boolean {
    const customer = this.ownerOf(client);
    return customer !== undefined && this.mayJoin(customer, topic);
  }

  private async start(): Promise<Aedes> {
    const { Aedes } = await import('aedes');
    const broker = await Aedes.createBroker({
      authenticate: (client, name, password, done) => {
        const token = password?.toString() ?? '';
        const customer = this.world.signedIn(token);
        const isOwn = Boolean(customer) && name === String(customer?.ID) && client.id.startsWith(`${name}_`);
        if (isOwn) this.tokens.set(client, token);
        done(isOwn ? null : refusal(4), isOwn);
      },
      // Nobody listens to all conversations at once, or speaks for the platform.
      authorizeSubscribe: (client, wanted, done) =>
        done(null, wanted.topic === systemTopic || this.isMember(client, wanted.topic) ? wanted : null),
      authorizePublish: (client, { topic, payload, retain }, done) => {
        // What is retained would greet whoever comes later, for ever.
        const isFit = !retain && payload.length <= longest;
        done(isFit && this.isMember(client, topic) ? null : refusal());
      },
      authorizeForward: (client, packet) => (this.ownerOf(client) ? packet : null),
    });
    broker.on('ping', (_packet, client) => void this.ownerOf(client));
    broker.on('clientReady', ({ id }) => this.topics.set(id, new Set()));
    broker.on('clientDisconnect', ({ id }) => this.topics.delete(id));
    broker.on('subscribe', (wanted, { id }) => {
      for (const { topic } of wanted) this.topics.get(id)?.add(topic);
    });
    broker.on('unsubscribe', (given, { id }) => {
      for (const topic of given) this.topics.get(id)?.delete(topic);
    });
    return broker;
  }

  reach = () => {
    this.running ??= this.start();
    return this.running;
  };

  answer = async (socket: WebSocket) => {
    const stream = createWebSocketStream(socket);
    // The broker reads once for all that has come; since Node 26 it would get the first piece alone.
    const read = stream.read.bind(stream);
    stream.read = (size) => read(size ?? (stream.readableLength || undefined));
    (await this.reach()).handle(stream as unknown as Socket);
  };

  /** Tells everybody who listens to the topic. */
  async publish(topic: string, record: unknown) {
    const broker = await this.reach();
    const packet = {
      cmd: 'publish',
      dup: false,
      retain: false,
      qos: 2,
      topic,
      payload: JSON.stringify(record),
    } as const;
    await new Promise<void>((resolve, reject) => {
      broker.publish(packet, (error) => (error ? reject(error) : resolve()));
    });
  }

  async close() {
    (await this.running)?.close();
  }
}
