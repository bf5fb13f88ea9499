import { LoadFailed } from '../../../components';
import { Card } from './Card';

/** Stands on the blue ground where something could not be loaded. */
export const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <Card>
    <LoadFailed onRetry={onRetry} />
  </Card>
);
