export { ScanQRCode } from './ScanQRCode';
export { ScanQRCodeStyle } from './ScanQRCodeStyle';
