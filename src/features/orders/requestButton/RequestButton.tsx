import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { FilledButton } from '../../../components/buttons/filledButton';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';

interface RequestButtonProps {
  title?: string;
  /** Runs with the codes; a failure goes back to the code screen as a throw. */
  onSubmit: (otp: string, phoneToken?: string, phoneCode?: string) => unknown;
  /** Decides whether and when the code screen opens. */
  hocFunc?: (next: () => void) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Takes the customer through the second factor before the action runs. */
export function RequestButton({ title, onSubmit, hocFunc, containerStyle }: RequestButtonProps) {
  const askCodes = () =>
    navigate(Route.GOOGLE_AUTHENTICATION, {
      onSubmit: async (otp: string, _captcha?: string, phoneToken?: string, phoneCode?: string) =>
        onSubmit(otp, phoneToken, phoneCode),
      isCaptcha: true,
      isConfirmSMS: true,
    });
  return (
    <View style={containerStyle}>
      <FilledButton title={title} onPress={() => (typeof hocFunc === 'function' ? hocFunc(askCodes) : askCodes())} />
    </View>
  );
}
