/**
 * Supplies the texts for approving a web login by scanning a code. The three requestLoginDes1
 * pieces are joined in order, with the outer two carrying the spaces around the middle name, and
 * the place follows " from ". unknown_place fits there, or in %{locate}, when no location is
 * known. The line breaks opening requestLoginDes2 and both error texts put each on a new line when
 * appended.
 */
export default {
  title: 'Scan QR Code',
  subTitle: 'for Login',
  requestLoginTitle: 'Requested to Login',
  requestLoginDes1_1: 'You have requested to login through ',
  requestLoginDes1_2: 'Tarvelle Web',
  requestLoginDes1_3: ' from ',
  requestLoginDes2: '\nRequested at %{date} from %{locate}. If this is not you, click Cancel to avoid losing account.',
  unknown_place: 'an unknown place',
  error1: '\nThis QR code is invalid',
  error2: '\nPlease scan another one.',
};
