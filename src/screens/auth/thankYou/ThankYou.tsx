import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Animations } from '../../../assets/animations';
import { Text } from '../../../components';
import { resetTo } from '../../../navigation/navigationRef';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { NavigationEnumTypes as Route } from '../../../tables';
import { ThankYouStyle } from './ThankYouStyle';

const two = (number: number) => String(number).padStart(2, '0');

/** Greets a new customer, and leads on to the check of their identity. */
export function ThankYou() {
  const [seconds, setSeconds] = useState(4);
  useEffect(() => {
    if (seconds === 0) {
      resetTo([{ name: Route.MAIN }, { name: Route.SUBMIT_KYC_GROUP }]);
      return;
    }
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return (
    <View style={ThankYouStyle.container}>
      <ScenePlayer source={Animations.unVerifyEmail} style={ThankYouStyle.scene} />
      <Text role="heading" level={1} value="thank_you.title" style={ThankYouStyle.title} />
      <Text value="thank_you.desc" style={ThankYouStyle.desc} />
      <LinearGradient
        colors={['#002FC7', '#005AC8']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={ThankYouStyle.pill}
      >
        <Text
          originalValue={`${two(Math.floor(seconds / 60))}:${two(seconds % 60)}`}
          accessibilityRole="timer"
          style={ThankYouStyle.countdown}
        />
      </LinearGradient>
    </View>
  );
}
