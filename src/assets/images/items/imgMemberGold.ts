import { memberCard } from '../art/member';

export default memberCard('GOLD', { paint: '@bullion', ink: '#5A3605' });
