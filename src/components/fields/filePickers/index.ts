export {
  checkSize,
  chooseDocument,
  chooseImage,
  getPermissionAsync,
  getPermissionAsync as default,
  type PickedFile,
  pickImageAsync,
  takePictureAsync,
  toFile,
} from './filePickers';
