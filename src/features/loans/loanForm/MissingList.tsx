import { type Loaded, refresh } from '../../../api';
import { LoadFailed } from '../../../components/pages/loadFailed';

/** What failed together is mended together. */
const askAgain = () => void refresh();

/** Stands where a list should be that could not be loaded. */
export const MissingList = ({ list: { failed, data } }: { list: Loaded<unknown> }) =>
  failed && data === undefined ? <LoadFailed onRetry={askAgain} containerStyle={{ flexGrow: 0 }} /> : null;
