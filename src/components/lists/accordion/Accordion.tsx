import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, fontFamily } from '../../../theme';
import { moveNextLayout } from '../../display/layoutMotion';
import { Text } from '../../display/text';
import { type AccordionEntry, AccordionItem } from './AccordionItem';

const few = 3;

/** Questions and answers: the first ones, and the others on demand. */
export function Accordion({ data = [] }: { data?: readonly AccordionEntry[] }) {
  const [isWhole, setWhole] = useState(false);
  const toggle = () => {
    moveNextLayout();
    setWhole(!isWhole);
  };
  return (
    <View>
      {(isWhole ? data : data.slice(0, few)).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order of the questions is fixed
        <AccordionItem key={index} item={item} />
      ))}
      <Pressable role="button" onPress={toggle} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
        <Text value={isWhole ? 'kit.view_less' : 'kit.view_all'} style={styles.text} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    minHeight: 44,
    justifyContent: 'center',
    marginVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 100,
    backgroundColor: Colors.wildSand,
    boxShadow: '0 2px 6px #0000001F',
  },
  pressed: { opacity: 0.6 },
  text: { fontFamily: fontFamily.primary.medium, fontSize: 13 },
});
