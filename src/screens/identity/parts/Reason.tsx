import { Text } from '../../../components';
import { GlobalStyle } from '../../../theme';

/** Why something was sent back, in the platform's words. */
export const Reason = ({ text }: { text?: string }) =>
  text ? (
    <Text role="alert" style={GlobalStyle.common.textError}>
      {text}
    </Text>
  ) : null;
