import type { Loaded } from '../../../api';
import { LoadFailed } from '../../../components/pages/loadFailed';

/** Stands where a list should be that could not be loaded: it is asked for again there. */
export const MissingList = ({ list: { failed, data, reload } }: { list: Loaded<unknown> }) =>
  failed && data === undefined ? <LoadFailed onRetry={() => void reload()} /> : null;
