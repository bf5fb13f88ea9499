import { label } from '../art/pieces';

export default label('MEMBER', '@blue', '#1A3FC0');
