import { label } from '../art/pieces';

export default label('PLATINUM', '@platinum', '#273D57');
