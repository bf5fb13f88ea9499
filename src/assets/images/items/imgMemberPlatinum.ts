import { memberCard } from '../art/member';

export default memberCard('PLATINUM', { paint: '@steel', light: '#FFFFFF', ink: '#273D57' });
