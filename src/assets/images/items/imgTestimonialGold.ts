import { label } from '../art/pieces';

export default label('GOLD', '@gold', '#C96A05');
