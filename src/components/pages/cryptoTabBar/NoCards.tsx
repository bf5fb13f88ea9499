import { ListEmpty } from '../../lists/listEmpty';

/** Stands in place of a tab's cards when there are none. */
export const NoCards = () => <ListEmpty theme="dark" description="common.no_data" />;
