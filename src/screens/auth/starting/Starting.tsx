import { useEffect } from 'react';
import { View } from 'react-native';
import { Images } from '../../../assets/images';
import { ActivityIndicator, Text } from '../../../components';
import { resetTo } from '../../../navigation/navigationRef';
import { fetchPictures, Ground } from '../../../platform/pictures';
import { Colors } from '../../../theme';
import { findFirstScreen } from './firstScreen';
import { StartingStyle } from './StartingStyle';

// The second one lies behind the sign-in form.
fetchPictures(Images.bgStarting, Images.bgDark);

/** What is seen from the launch until the first screen is decided. */
export const RenderInitialStarting = () => (
  <View style={StartingStyle.container}>
    <Ground source={Images.bgStarting} style={StartingStyle.picture} />
    <View style={StartingStyle.loading}>
      <ActivityIndicator color={Colors.primary} />
      <Text value="common.starting_loading_resource" style={StartingStyle.text} />
    </View>
  </View>
);

/** Runs once in the life of the process, and gives way to the first screen. */
export function Starting() {
  useEffect(() => {
    let isOpen = true;
    void findFirstScreen().then((screen) => isOpen && resetTo([screen]));
    return () => {
      isOpen = false;
    };
  }, []);
  return <RenderInitialStarting />;
}
