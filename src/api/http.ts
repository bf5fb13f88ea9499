import { sendForm } from '../platform/sendForm';

export interface HttpRequest {
  url: string;
  method?: string;
  headers: Headers;
  /** Go into the address; nothing is sent of one that has no value. */
  params?: object;
  /** A form and a file go as they are, anything else as JSON. */
  data?: unknown;
  /** Milliseconds until the answer has to be there. */
  timeout: number;
  signal?: AbortSignal;
}

export interface HttpAnswer {
  status: number;
  statusText: string;
  data: unknown;
}

function addressOf(url: string, params: object = {}): string {
  const pairs = Object.entries(params).flatMap(([name, value]) => {
    if (value === undefined || value === null) return [];
    return (Array.isArray(value) ? value : [value]).map((one) => `${name}=${encodeURIComponent(String(one))}`);
  });
  return pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;
}

const isWhole = (data: unknown) => data === undefined || typeof data === 'string' || data instanceof Blob;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Gives whatever the server answers, also a refusal; fails when there is no answer. */
export async function http(request: HttpRequest): Promise<HttpAnswer> {
  const { url, method = 'GET', headers, params, data, timeout, signal } = request;
  const control = new AbortController();
  const stop = () => control.abort();
  const timer = setTimeout(stop, timeout);
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  try {
    const address = addressOf(url, params);
    // Answers tell of a customer: a browser writes none of them to its disk.
    const sent = { method, headers, signal: control.signal, cache: 'no-store' as const };
    const answer = await (data instanceof FormData
      ? sendForm(address, { ...sent, body: data })
      : fetch(address, { ...sent, body: (isWhole(data) ? data : JSON.stringify(data)) as BodyInit | undefined }));
    return { status: answer.status, statusText: answer.statusText, data: parse(await answer.text()) };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
}
