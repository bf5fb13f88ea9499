import { reload } from '../../../api';

/** Asks again for all that the tab shows: what failed together is mended together. */
export const reloadLoans = () => void reload('api/collateral-loan/');
