export {
  checkSize,
  chooseDocument,
  getPermissionAsync,
  getPermissionAsync as default,
  type PickedFile,
  pickImageAsync,
  takePictureAsync,
  toFile,
} from './filePickers';
