import { WebScreen } from '../../../components';

/** What everything costs, and how long it takes. */
export const PricingServiceTime = () => (
  <WebScreen title="account.pricing_service_times.title" nextRoute="/getPrices" />
);

/** What customers agree to. Whoever signs up reads it first. */
export const Privacy = () => <WebScreen title="account.privacy" nextRoute="/agreements" />;
