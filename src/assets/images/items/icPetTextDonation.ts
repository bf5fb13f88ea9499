import { label } from '../art/pieces';

export default label('DONATION', '@rose', '#A3234A');
