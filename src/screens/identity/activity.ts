import { CommonServices } from '../../api';
import { SCREEN_ACTIVITY_ROUTES, WEB_ROUTES } from '../../tables';

export type LogActivity = (activity: { data: object; action: string }) => void;

/** Tells the platform what somebody has done for their identity check, in the words of its web site. */
export const logUserActivities: LogActivity = ({ data, action }) => {
  const row = SCREEN_ACTIVITY_ROUTES.find(({ name }) => name === 'SUBMIT_KYC');
  if (!row) return;
  void CommonServices.logUserActivities({
    Data: JSON.stringify(data),
    Category: row.title,
    SubCategory: 'SUBMIT_KYC',
    Action: action,
    URL: WEB_ROUTES[row.url],
  });
};
