import { type ErrorRecord, Utils } from '../../../utils';

/** The server's sentence for its customer, whatever its group calls it; what it says in detail is for developers. */
export function refusalOf(error: ErrorRecord): string {
  const { Message } = (error.data as { Error?: { Message?: string } } | undefined)?.Error ?? {};
  return Utils.getErrorRequestMessage(Message ? { data: { Error: { Message } } } : error);
}
