import { createContext } from 'react';
import type { PlainRoute, RouteParams } from '../../../navigation/navigationRef';

/** What somebody was about to open when they were asked who they are. */
export interface NextScreen {
  nextScreen?: PlainRoute;
  nextParams?: RouteParams[PlainRoute];
}
export const NextScreenContext = createContext<NextScreen>({});

/** What the identity check can be opened with. Without a `screen` it opens where this customer belongs. */
export interface IdentityParams extends NextScreen {
  screen?: 'SUBMIT_KYC' | 'SUBMIT_KYC_DETAIL' | 'SUBMIT_KYC_COMPANY';
  params?: object;
}
