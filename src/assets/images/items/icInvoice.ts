import File from './imgFile';

export default File;
