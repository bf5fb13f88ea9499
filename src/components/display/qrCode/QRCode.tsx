import { type StyleProp, View, type ViewStyle } from 'react-native';
import Code from 'react-native-qrcode-svg';
import { Colors } from '../../../theme';
import { useCopy } from '../../buttons/copying';
import { FilledButton } from '../../buttons/filledButton';
import { AccountActivityDetailStyle } from '../../lists/historyItem';

interface QRCodeProps {
  value?: string | null;
  size?: number;
  /** Where the text stands beside the code, it has a button of its own. */
  hasCopy?: boolean;
  /** The address of a picture in its middle. */
  logo?: string;
  /** Something lies over its middle: the code can be read all the same. */
  isCovered?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text as a code to scan, with a button that copies it. */
export function QRCode({ value, size = 150, hasCopy = true, logo, isCovered = false, containerStyle }: QRCodeProps) {
  const { isCopied, copy } = useCopy(value ?? '');
  if (!value) return null;
  return (
    <View style={[AccountActivityDetailStyle.qrCodeContainer, containerStyle]}>
      <View accessible role="img" aria-label={value}>
        <Code
          value={value}
          size={size}
          ecl={isCovered ? 'H' : 'M'}
          logo={logo ? { uri: logo } : undefined}
          logoSize={30}
          logoBorderRadius={15}
          logoBackgroundColor={Colors.white}
        />
      </View>
      {hasCopy && (
        <FilledButton
          title={isCopied ? 'common.message.copied' : 'account_activity_detail.copy_address'}
          btnType="secondary"
          corner={22}
          onPress={copy}
          style={AccountActivityDetailStyle.qrCodeButton}
        />
      )}
    </View>
  );
}
