import { memberCard } from '../art/member';

export default memberCard('PLATINUM', { paint: '@platinum', ink: '#273D57' });
