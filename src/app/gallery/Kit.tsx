/*
 * Stacks the groups of the kit on one page, each keeping its own samples. Fields and Facts are
 * drawn twice, since they take their theme as a property while the others here are given none.
 */
import { View } from 'react-native';
import { Buttons } from './kit/Buttons';
import { Choices } from './kit/Choices';
import { Done } from './kit/Done';
import { Facts } from './kit/Facts';
import { Fields } from './kit/Fields';
import { Over } from './kit/Over';
import { Screens } from './kit/Screens';
import { SigningIn } from './kit/SigningIn';

/** Every piece of the kit in its states. */
export default function Kit() {
  return (
    <View>
      <Buttons />
      <Fields theme="light" />
      <Fields theme="dark" />
      <SigningIn />
      <Choices />
      <Facts theme="light" />
      <Facts theme="dark" />
      <Over />
      <Done />
      <Screens />
    </View>
  );
}
