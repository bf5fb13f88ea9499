import Smartlook from 'react-native-smartlook-analytics';
import type { ScreenRecorder } from './types';

export const screenRecorder: ScreenRecorder = {
  setup: async (key) => Smartlook.instance.preferences.setProjectKey(key),
  setUserIdentifier: async (id, { email = '', name = '', ...others }) => {
    const { user } = Smartlook.instance;
    await user.setIdentifier(id);
    await Promise.all([
      user.setEmail(email),
      user.setName(name),
      ...Object.entries(others).map(([property, value]) => user.setUserProperty(property, value)),
    ]);
  },
  startRecording: async () => Smartlook.instance.start(),
  isRecording: async () => Smartlook.instance.state.isRecording(),
  stopRecording: async () => Smartlook.instance.stop(),
};
