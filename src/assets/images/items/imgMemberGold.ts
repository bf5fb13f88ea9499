import { memberCard } from '../art/member';

export default memberCard('GOLD', { paint: '@gold', light: '#FFFFFF', ink: '#6B3600' });
