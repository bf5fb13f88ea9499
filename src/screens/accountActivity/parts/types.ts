import type { ScreenNavigation } from '../../../components/pages/screen';
import type { AccountActivityRoute, ActivityFilterRoute } from '../../../tables';

/** What every tab of the history is given. */
export interface ActivityTabProps {
  route: AccountActivityRoute;
  /** The filter to begin with. */
  activeIndex?: number;
  /** Whether it is in sight now: what comes late must not open over something else. */
  isOpen: () => boolean;
}

/** A row as the server sent it; each kind has its reader. */
export type ActivityRow = object;

export interface ActivityRowProps {
  item: ActivityRow;
  onPress: () => void;
}

/** Where a detail stands: in a sheet over its list, or on a screen of its own. */
export interface DetailHost {
  navigation: Pick<ScreenNavigation, 'navigate'>;
  onDismiss: () => void;
  /** Loads the list anew. */
  onRefreshList: () => void;
  /** While it is on, nobody can leave. */
  setLoading: (isLoading: boolean) => void;
}

export interface ActivityFilterProps {
  /** The chip that is chosen. */
  activeRoute: ActivityFilterRoute;
  /** Is given what to ask the list for. */
  onFilter: (pairs: Record<string, unknown>) => void;
}
