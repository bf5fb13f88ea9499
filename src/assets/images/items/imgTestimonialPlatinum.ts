import { label } from '../art/pieces';

export default label('PLATINUM', '@steel', '#66799C');
