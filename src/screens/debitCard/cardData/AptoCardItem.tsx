import type { DebitCard } from '../../../api';

/** The card with its number, which is shown on demand. */
export const AptoCardItem = (_props: { issueCard: DebitCard }) => null;
