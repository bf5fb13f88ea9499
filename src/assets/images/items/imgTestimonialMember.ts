import { label } from '../art/pieces';

export default label('MEMBER', '@blue');
