/**
 * Supplies the texts for requesting a transfer by QR code. Two failures are kept apart:
 * invalid_qr_code is for a code that was read but cannot be used, and cannot_detect_qr_code is for
 * an image in which none was found.
 */
export default {
  share: 'Share',
  ways: 'Request codes',
  enter_amount: 'Enter amount',
  remove_amount: 'Remove amount',
  scan_qr_code: 'Scan QR Code',
  my_qr_code: 'My QR Code',
  invalid_qr_code: 'Invalid QR Code. Please try again.',
  cannot_detect_qr_code: 'Cannot detect QR code in image',
};
