export { CameraRefused } from './CameraRefused';
export { ScanQRCode } from './ScanQRCode';
export { useCameraPermission } from './useCameraPermission';
