import release from '../../src/settings/version.json' with { type: 'json' };
import { type Area, type Call, Raw, refuseLower } from '../api.ts';
import type { World } from '../world.ts';
import { needCaptcha } from './captcha.ts';

/** The platform's settings. Amounts are cents where the application reads cents. */
const configs: Record<string, string> = {
  API_RESERVE_STABLECOIN_APPROVE_MIN_AGENT_AMOUNT: '100000',
  API_RESERVE_STABLECOIN_APPROVE_MIN_SUPER_AMOUNT: '1000000',
  API_RESERVE_INTERNAL_APPROVE_MIN_AGENT_AMOUNT: '100000',
  RESERVE_REDEEM_PRIMETRUST_MIN_AMOUNT: '1000',
  API_PLAID_PUBLIC_KEY: '',
  // Hundredths of a percent.
  API_BORROW_MATCHING_FEE_PERCENT: '100',
  USER_MAX_INSTANT_CREDIT: '5000',
  USER_KYC_US_TRIAL_AMOUNT: '1000000',
  PET_FOOD_PRICE: '1',
  PET_GOLDEN_PRICE: '10',
  API_BORROW_MAX_USD_LOAN: '100000000',
  API_BORROW_MIN_USD_LOAN: '5000',
  API_RESERVE_WIRE_TRANSFER_RULE_TIME: '30',
  API_RESERVE_WIRE_TRANSFER_RULE_AMOUNT: '500000',
  API_RESERVE_WIRE_TRANSFER_REFUND_AMOUNT: '2500',
  API_USER_NONUS_KYC_INQUIRY_ENABLED: 'true',
  API_SECONDARY_MARKET_ROUND_MINUTES: '10',
  API_COLLATERAL_SWAP_FEE_RATE: '0.5',
  API_COLLATERAL_SWAP_BUFFER_PRICE_RATE: '1',
  API_COLLATERAL_SWAP_MIN_USD_AMOUNT: '10',
  API_COLLATERAL_SWAP_MAX_USD_AMOUNT: '50000',
};

/** This backend's own copy: a developer or a test changes it. */
export const settingsOf = (world: World) => world.keep('settings', () => ({ ...configs }));

const variables: Record<string, unknown> = {
  cryptos_as_collateral_number: 14,
  crypto_short_rate: 12,
  lending_lottery_amount_per_ticket: 100,
  lending_lottery_rate: 2,
  crypto_lend_rate: 5,
  price_values: [10, 50, 100, 500],
  app_android_version: release.version,
  app_ios_version: release.version,
  // What the shortest loan costs, and what the longest investment earns.
  min_term_rate: 8.3,
  max_term_rate: 7,
};

/** This backend's own copy, like the settings: with a higher version there is something newer to be had. */
export const variablesOf = (world: World) => world.keep('variables', () => ({ ...variables }));

const asked = (table: Record<string, unknown>, { keys = '' }: Call['query']) =>
  Object.fromEntries(keys.split(',').flatMap((key) => (Object.hasOwn(table, key) ? [[key, table[key]]] : [])));

/** What everybody is told, and what the application tells of itself. */
export const system: Area = (api, world) => {
  api.open.get('api/system/configs', ({ query }) => asked(settingsOf(world), query));
  api.open.get('api/system/content-variable', ({ query }) => asked(variablesOf(world), query));
  api.get('lo-api/lo-loan/loan-options/', () => ({
    loan_type: ['personal', 'business', 'mortgage', 'car', 'short_term', 'invoice_financing'],
    rating: ['a1', 'a2', 'a3', 'b1', 'b2', 'b3', 'c1', 'c2', 'c3'],
  }));
  api.open.get('exchange-api/exchange/internal-user/', () => new Raw({ result: { internal_user: false } }));

  api.open.post('api/auth/report/error', ({ body, headers }) => {
    needCaptcha(world, headers, refuseLower(-1076, 'invalid recaptcha'));
    const { File = {} } = body;
    world.keep<unknown[]>('errorReports', () => []).push(body);
    world.log(`Error report from ${body.Device}: ${body.Note}, ${File.FileName} (${File.Base64Data?.length ?? 0})`);
    return true;
  });
};
