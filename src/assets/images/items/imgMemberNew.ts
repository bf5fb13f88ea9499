import { memberCard } from '../art/member';

export default memberCard('MEMBER', { paint: '@blue', light: '#FFFFFF', ink: '#FFFFFF' });
