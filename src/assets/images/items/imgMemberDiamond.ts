import { memberCard } from '../art/member';

export default memberCard('DIAMOND', { paint: '@dark', light: '#8CBCF9', ink: '#FFFFFF' });
