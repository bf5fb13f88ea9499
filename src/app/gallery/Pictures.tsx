import { createElement, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { type Drawing, Images } from '../../assets/images';

type Entry = Drawing | ImageSourcePropType;

const isGroup = (entry: object) => Object.getPrototypeOf(entry) === null;
const isDrawing = (entry: Entry): entry is Drawing => typeof entry === 'function';

/** Every picture by name, those of the groups as "group.key". */
const pictures: [string, Entry][] = Object.entries(Images).flatMap(([key, entry]) =>
  isGroup(entry as object)
    ? Object.entries(entry as Record<string, Entry>).map(([inner, one]): [string, Entry] => [`${key}.${inner}`, one])
    : [[key, entry as Entry] as [string, Entry]],
);

function Picture({ name, entry, dark }: { name: string; entry: Entry; dark: boolean }) {
  return (
    <View style={styles.cell}>
      <View style={styles.frame}>
        {isDrawing(entry) ? createElement(entry) : <Image source={entry} style={styles.bitmap} resizeMode="contain" />}
      </View>
      <Text style={[styles.name, dark && styles.onDark]}>{name}</Text>
    </View>
  );
}

/** The whole picture registry, by key. */
export default function Pictures() {
  const [dark, setDark] = useState(false);
  return (
    <View style={[styles.sheet, dark && styles.dark]}>
      <Pressable accessibilityRole="button" style={styles.switch} onPress={() => setDark(!dark)}>
        <Text style={dark && styles.onDark}>{dark ? 'Dark ground' : 'Light ground'}</Text>
      </Pressable>
      {pictures.map(([name, entry]) => (
        <Picture key={name} name={name} entry={entry} dark={dark} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', padding: 10, backgroundColor: '#FFFFFF' },
  dark: { backgroundColor: '#161616' },
  switch: { width: '100%', height: 44, justifyContent: 'center' },
  cell: { padding: 8, alignItems: 'center' },
  frame: { minWidth: 90, minHeight: 60, alignItems: 'center', justifyContent: 'center' },
  bitmap: { width: 160, height: 160 },
  name: { fontSize: 10, color: '#515151' },
  onDark: { color: '#D8D8D8' },
});
