import { label } from '../art/pieces';

export default label('DIAMOND', '@dark', '#000000');
