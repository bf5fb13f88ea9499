import { LoadFailed } from '../../../components';
import { LoadingView } from '../../../components/pages/loadingView';

interface WaitingProps {
  loading: boolean;
  onRetry: () => unknown;
}

/** Stands in place of what can't be shown yet. */
export const Waiting = ({ loading, onRetry }: WaitingProps) =>
  loading ? <LoadingView theme="light" /> : <LoadFailed onRetry={() => void onRetry()} />;
