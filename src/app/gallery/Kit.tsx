import { Text } from 'react-native';

export default function Kit() {
  return <Text>Kit</Text>;
}
