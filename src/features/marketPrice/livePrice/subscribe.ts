import { settings } from '../../../settings';

/** What the exchange tells of a pair at each new price, as far as we read it. */
export interface TickerMessage {
  /** The last price. */
  c?: string;
  /** The change of the last 24 hours, in percent; only on "@ticker" streams. */
  P?: string;
}

/** Opens a public stream of the exchange. Whoever opens it closes it. */
export function subscribe(stream: string, onMessage: (message: TickerMessage) => void): WebSocket {
  const socket = new WebSocket(`${settings.EXCHANGE_STREAM_URL}/ws/${stream}`);
  socket.onmessage = ({ data }) => {
    const message = parse(data);
    if (message) onMessage(message);
  };
  // What fails is closed right after: whoever holds the socket hears of that.
  socket.onerror = () => undefined;
  return socket;
}

function parse(text: unknown): TickerMessage | undefined {
  try {
    return JSON.parse(String(text)) ?? undefined;
  } catch {
    return undefined;
  }
}
