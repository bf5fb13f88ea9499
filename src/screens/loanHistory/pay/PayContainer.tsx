import type { ScreenProps } from '../../../components/pages/screen';
import { type PayParams, RepayContainer } from './RepayContainer';

/** The same for a match whose time has come. */
export const PayContainer = (props: ScreenProps<PayParams>) => (
  <RepayContainer {...props} title="pay.title" totalLabel="pay.total_payment" />
);
