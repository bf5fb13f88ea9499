import { label } from '../art/pieces';

export default label('DIAMOND', '@onyx');
