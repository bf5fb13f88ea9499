import { memberCard } from '../art/member';

export default memberCard('MEMBER', { paint: '@blue', ink: '#FFFFFF' });
