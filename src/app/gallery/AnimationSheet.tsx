import { Text } from 'react-native';

export default function AnimationSheet() {
  return <Text>AnimationSheet</Text>;
}
