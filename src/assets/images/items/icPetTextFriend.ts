import { label } from '../art/pieces';

export default label('FRIENDS', '@violet', '#3D2CA8');
