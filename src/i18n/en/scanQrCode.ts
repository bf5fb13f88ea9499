/**
 * Supplies the scanner's title and framing hint, plus the message and button label for when camera
 * permission is missing and the user has to grant it in Settings.
 */
export default {
  title: 'Scan QR Code',
  des: 'Align QR code within frame to scan',
  go_setting: 'Go setting',
  open_camera_permission_message:
    'To function properly, Camera needs your permission. Go to Settings to allow permission for Camera.',
};
