import { label } from '../art/pieces';

export default label('GOLD', '@bullion', '#5A3605');
