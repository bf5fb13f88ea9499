import { t } from '../../i18n';
import { settings } from '../../settings';
import { store } from '../../store';
import { LOAN_RATING, LOAN_TYPES, rowOf, VERSION_APP, VERSION_APP_BUILD, WEB_ROUTES } from '../../tables';
import { fetchTool } from '../fetchTool';

export interface LoanOptions {
  loanTypes: { id: string; text?: string; icon?: string }[];
  ratings: { id: string; text?: string }[];
}

/** What the platform keeps of a screen seen or an action taken. */
export interface UserActivity {
  Category: string;
  SubCategory: string;
  Action: string;
  URL: string;
  /** A JSON text. */
  Data?: string;
}

/** The filters of the loan market; rejects when they can't be had. */
async function getLOOptions(): Promise<LoanOptions> {
  const { loan_type, rating } = await fetchTool.get<{ loan_type: string[]; rating: string[] }>(
    'lo-api/lo-loan/loan-options/',
  );
  return {
    loanTypes: loan_type.map((id) => ({ id, ...rowOf(LOAN_TYPES, id) })),
    ratings: rating.map((id) => ({ id, text: rowOf(LOAN_RATING, id) })),
  };
}

/** Nobody waits for it, and nobody hears of its failure. */
async function logUserActivities(activity: UserActivity): Promise<void> {
  fetchTool.post('auth/user-activity', activity).catch(() => undefined);
}

/** Something that a customer does, or leaves undone, on a screen that has a page on the platform's web site. */
const logScreenAction = (screen: keyof typeof WEB_ROUTES, Action: string, data?: object) =>
  logUserActivities({
    Category: screen,
    SubCategory: `${screen}|v${VERSION_APP}(${VERSION_APP_BUILD})`,
    Action,
    URL: WEB_ROUTES[screen],
    ...(data && { Data: JSON.stringify(data) }),
  });

/** A notification to this phone itself, now or at `send_after`. `fields` replace the usual ones whole. */
async function pushNotification(fields: Record<string, unknown> = {}): Promise<void> {
  if (!settings.PUSH_REST_HOST) return;
  const body = {
    app_id: settings.ONESIGNAL_APP_ID,
    headings: { en: t('pet_donations.notify.title') },
    app_url: 'tarvelle://pet-donation',
    include_player_ids: [store.getState().account.deviceToken],
    ...fields,
  };
  const key = settings.ONESIGNAL_REST_API;
  const headers = key ? { Authorization: `Basic ${key}` } : {};
  const host = settings.PUSH_REST_HOST.replace(/\/$/, '');
  await fetchTool.post(`${host}/api/v1/notifications`, body, { headers }).catch(() => undefined);
}

export const CommonServices = { getLOOptions, logUserActivities, logScreenAction, pushNotification };
