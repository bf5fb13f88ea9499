import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { VerticalHeader, Wrapper } from '../../../components';
import { useProfile } from '../../../store';
import { SmsConfirmationStyle as styles } from './SmsConfirmationStyle';

/** Whether these steps switch the phone on or off: what it was when they began, also once it has changed. */
export function useMode(): 'on' | 'off' {
  const profile = useProfile();
  const [mode] = useState<'on' | 'off'>(() => (profile?.AuthPhoneNumber ? 'off' : 'on'));
  return mode;
}

interface StepFrameProps {
  step: 1 | 2 | 3;
  mode: 'on' | 'off';
  busy?: boolean;
  children: ReactNode;
}

/** What the three steps have in common. */
export const StepFrame = ({ step, mode, busy, children }: StepFrameProps) => (
  <Wrapper theme="dark" loading={busy}>
    <VerticalHeader
      title={mode === 'on' ? 'sms_confirmation.enable' : 'sms_confirmation.disable'}
      subtitle={`sms_confirmation.step_${step}`}
    />
    <View style={styles.panel}>
      <View style={styles.column}>{children}</View>
    </View>
  </Wrapper>
);
