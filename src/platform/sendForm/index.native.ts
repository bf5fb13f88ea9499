import type { SendForm } from './types';

/** A phone reads a file itself while it is sent. The `fetch` that Expo brings refuses forms with such files. */
export const sendForm: SendForm = (address, { method, headers, body, signal }) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const fail = () => reject(new TypeError('There was no answer.'));
    if (signal.aborted) return fail();
    signal.addEventListener('abort', () => request.abort());
    request.onerror = request.ontimeout = request.onabort = fail;
    request.onload = () => {
      const { status, statusText = '', responseText } = request;
      resolve({ status, statusText, text: async () => responseText });
    };
    request.open(method, address);
    headers.forEach((value, name) => {
      request.setRequestHeader(name, value);
    });
    request.send(body);
  });
