import { Text } from 'react-native';

export default function Widgets() {
  return <Text>Widgets</Text>;
}
