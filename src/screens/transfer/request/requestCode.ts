import BigNumber from 'bignumber.js';

export interface TransferRequestCode {
  email: string;
  /** Dollars, as somebody typed them. */
  amount?: string;
}

/** The text inside a code that asks for money. */
export const writeRequest = (email: string, amount: string) => JSON.stringify({ email, ...(amount && { amount }) });

/** An amount that reads the same in the field as on the platform; anything else counts as missing. */
function plainAmount(value: unknown): string | undefined {
  const isText = typeof value === 'string' && /^(\d+\.?\d*|\.\d+)$/.test(value);
  if (!isText && typeof value !== 'number') return undefined;
  const amount = new BigNumber(value);
  if (!amount.isFinite() || !amount.gt(0)) return undefined;
  // The field takes no ".99".
  return isText && !value.startsWith('.') ? value : amount.toFixed();
}

/**
 * What a scanned text asks for. "invalid" is to be told; nothing at all is passed over: the camera sees many things.
 */
export function readRequest(text: string): Partial<TransferRequestCode> | 'invalid' | undefined {
  if (!text) return undefined;
  let code: unknown;
  try {
    code = JSON.parse(text);
  } catch {
    return 'invalid';
  }
  if (typeof code !== 'object' || code === null) return undefined;
  const { email, amount } = code as Record<string, unknown>;
  // A stranger wrote it.
  const asked = { ...(typeof email === 'string' && email && { email }), amount: plainAmount(amount) };
  return asked.email || asked.amount ? asked : 'invalid';
}
