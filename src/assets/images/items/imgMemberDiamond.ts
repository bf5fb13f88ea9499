import { memberCard } from '../art/member';

export default memberCard('DIAMOND', { paint: '@onyx', ink: '#FFFFFF', light: ['#9CC7FF', 0.9] });
