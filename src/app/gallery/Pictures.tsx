/*
 * Lists the whole picture registry with a search field and a choice of ground. The registry is
 * flattened once, when the module loads, into pairs of name and picture; each drawing of the page
 * then filters these pairs and picks the colours of the chosen ground. Drawings are created as
 * components, bitmaps go through Image.
 */
import { createElement, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { type Drawing, Images } from '../../assets/images';
import { InquiryIllustration } from '../../assets/images/InquiryIllustration';
import { KycProcessIllustration } from '../../assets/images/KycProcessIllustration';
import { VerifyEmailIllustration } from '../../assets/images/VerifyEmailIllustration';
import { Colors } from '../../theme';

/**
 * Either a component that draws itself or a source for Image; isDrawing tells them apart.
 */
type Entry = Drawing | ImageSourcePropType;

/**
 * Groups are recognised by having no prototype. A drawing has that of functions and a numeric
 * image source that of numbers, so neither is unfolded. A group built as an ordinary object
 * literal would be taken for a single picture.
 */
const isGroup = (entry: object) => Object.getPrototypeOf(entry) === null;
const isDrawing = (entry: Entry): entry is Drawing => typeof entry === 'function';

/** Every picture by name, those of the groups as "group.key". */
const pictures: [string, Entry][] = [
  ...Object.entries(Images).flatMap(([key, entry]) =>
    isGroup(entry as object)
      ? Object.entries(entry as Record<string, Entry>).map(([inner, one]): [string, Entry] => [`${key}.${inner}`, one])
      : [[key, entry as Entry] as [string, Entry]],
  ),
  ['InquiryIllustration', InquiryIllustration],
  ['KycProcessIllustration', KycProcessIllustration],
  ['VerifyEmailIllustration', VerifyEmailIllustration],
];

/**
 * The ink colours the names on each ground. Drawings get it as their fill on Dark and Blue only;
 * on Light they keep their own colours.
 */
const grounds = {
  Light: { ground: Colors.white, ink: Colors.dorado },
  Dark: { ground: Colors.codGray16, ink: Colors.alto },
  Blue: { ground: Colors.mariner, ink: Colors.white },
};
type Ground = keyof typeof grounds;

/**
 * Holds no state: the page says whether it is chosen, so exactly one ground is marked at a time.
 */
function Choice({ name, chosen, onPress }: { name: string; chosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: chosen }}
      style={[styles.choice, chosen && styles.chosen]}
      onPress={onPress}
    >
      <Text style={chosen && styles.chosenText}>{name}</Text>
    </Pressable>
  );
}

/** The whole picture registry by key, on the grounds that screens have. */
export default function Pictures() {
  const [ground, setGround] = useState<Ground>('Light');
  // Matched anywhere in the name and without regard to case: "kyc" finds KycProcessIllustration.
  // An empty search matches every name.
  const [wanted, setWanted] = useState('');
  const { ground: backgroundColor, ink: color } = grounds[ground];
  return (
    <View style={[styles.sheet, { backgroundColor }]}>
      <View style={styles.bar}>
        <TextInput
          accessibilityLabel="Find"
          placeholder="Find a key"
          style={styles.find}
          value={wanted}
          onChangeText={setWanted}
        />
        {(Object.keys(grounds) as Ground[]).map((name) => (
          <Choice key={name} name={name} chosen={name === ground} onPress={() => setGround(name)} />
        ))}
      </View>
      {pictures
        .filter(([name]) => name.toLowerCase().includes(wanted.toLowerCase()))
        .map(([name, entry]) => (
          <View key={name} style={styles.cell}>
            {isDrawing(entry) ? (
              createElement(entry, ground === 'Light' ? {} : { fill: color })
            ) : (
              <Image source={entry} style={styles.bitmap} resizeMode="contain" />
            )}
            <Text style={[styles.name, { color }]}>{name}</Text>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', padding: 10, minHeight: '100%' },
  bar: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
  find: { height: 44, width: 220, paddingHorizontal: 14, borderRadius: 10, backgroundColor: Colors.whiteLilac },
  choice: {
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: Colors.whiteLilac,
  },
  chosen: { backgroundColor: Colors.blueRibbon },
  chosenText: { color: Colors.white },
  cell: { padding: 10, alignItems: 'center', gap: 6 },
  bitmap: { width: 180, height: 180 },
  name: { fontSize: 10 },
});
