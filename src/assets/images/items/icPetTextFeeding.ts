import { label } from '../art/pieces';

export default label('FEEDING', '@gold', '#B85F05');
