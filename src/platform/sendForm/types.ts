export interface FormRequest {
  method: string;
  headers: Headers;
  body: FormData;
  signal: AbortSignal;
  cache?: RequestCache;
}

/** Sends a form that may hold files. As `fetch` it gives whatever the server answers, and fails without an answer. */
export type SendForm = (
  address: string,
  request: FormRequest,
) => Promise<Pick<Response, 'status' | 'statusText' | 'text'>>;
