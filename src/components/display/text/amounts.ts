/** Such as "$158.38", "0.5 BTC", "-1,200 USD", "~ 12.5%". */
const amount = /^[-+~≈$ ]*\d[\d.,]*(?:%| ?[A-Z][A-Za-z0-9]{1,5})?$/;

/** For a text that shows any value: an amount becomes smaller before it would break in two. */
export const keepsWhole = (value: unknown) =>
  amount.test(String(value ?? '')) ? { numberOfLines: 1, adjustsFontSizeToFit: true } : undefined;
