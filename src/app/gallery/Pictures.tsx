import { Text } from 'react-native';

export default function Pictures() {
  return <Text>Pictures</Text>;
}
