import { settings as build } from '../../settings';
import { type Client, openClient } from './mqttClient';

/** Notices from the platform to everybody in the chat. */
export const CHAT_SYSTEM_TOPIC = 'Tarvelle/Group/system/message';

export interface ArrivedMessage {
  topic: string;
  payload: string;
}

export interface ConnectSettings {
  username?: string;
  password?: string;
  /** Seconds between two signs of life. */
  keepalive?: number;
  /** Milliseconds until the connection has to stand. */
  connectTimeout?: number;
  uris?: string[];
}

type Handler = () => void;

/**
 * The chat's live line. It tells open screens what has changed and stores nothing: what is asked for while it is down is
 * not made up for later, and it never connects again by itself, as two phones of one customer would throw each other out.
 */
export class MQTTConnection {
  mqtt?: Client;
  /** Exactly once. */
  readonly QOS = { qos: 2 } as const;
  readonly RETAIN = false;
  onMQTTConnect?: Handler;
  onMQTTLost?: Handler;
  onMQTTMessageArrived?: (message: ArrivedMessage) => void;
  onMQTTMessageDelivered?: (message: ArrivedMessage) => void;

  connect(host: string, port: number, clientId: string, settings: ConnectSettings = {}) {
    const { uris = [build.MQTT_URI], ...given } = settings;
    this.mqtt?.end();
    const options = {
      reconnectPeriod: 0,
      clean: true,
      protocolVersion: 4,
      keepalive: 60,
      connectTimeout: 60_000,
      timerVariant: 'native',
      ...given,
      clientId,
    } as const;
    this.mqtt = openClient(uris[0] || `wss://${host}:${port}`, options, {
      onUp: () => this.onMQTTConnect?.(),
      onDown: () => this.onMQTTLost?.(),
      onMessage: (topic, payload) => this.onMQTTMessageArrived?.({ topic, payload }),
      onDelivered: (topic, payload) => this.onMQTTMessageDelivered?.({ topic, payload }),
    });
  }

  subscribeChannel(topic?: string) {
    if (this.mqtt?.connected && topic) this.mqtt.subscribe(topic, this.QOS);
  }

  unsubscribeChannel(topic?: string) {
    if (this.mqtt?.connected && topic) this.mqtt.unsubscribe(topic);
  }

  /** False when there is nothing to send. */
  send(topic: string | undefined, payload: string): boolean | undefined {
    if (!this.mqtt?.connected) return undefined;
    if (!topic || !payload) return false;
    this.mqtt.publish(topic, payload, { ...this.QOS, retain: this.RETAIN });
    return true;
  }

  close() {
    this.mqtt?.end();
    this.mqtt = undefined;
  }
}

/** The one line of the application. */
export let mqttConnect = new MQTTConnection();
/** In place of one that could not even begin. */
export const renewConnection = () => {
  mqttConnect = new MQTTConnection();
};
