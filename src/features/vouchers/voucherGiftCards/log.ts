import { CommonServices } from '../../../api';
import { NavigationEnumTypes as Route, SCREEN_ACTIVITY_ROUTES, USER_ACTIONS, WEB_ROUTES } from '../../../tables';

const row = SCREEN_ACTIVITY_ROUTES.find(({ name }) => name === Route.VOUCHER);

/** What somebody does with gift cards, or leaves undone, as the platform keeps it. */
export const logGiftCards = (action: keyof typeof USER_ACTIONS.VOUCHER, data: object) =>
  void CommonServices.logUserActivities({
    Category: Route.VOUCHER,
    SubCategory: row?.title ?? '',
    Action: USER_ACTIONS.VOUCHER[action],
    URL: row ? WEB_ROUTES[row.url] : '',
    Data: JSON.stringify(data),
  });
