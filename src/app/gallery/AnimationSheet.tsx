import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Animations } from '../../assets/animations';
import { LoadingAnimationDark } from '../../assets/animations/LoadingAnimationDark';
import { LoadingAnimationLight } from '../../assets/animations/LoadingAnimationLight';
import { ScenePlayer } from '../../platform/scenePlayer';
import { Colors } from '../../theme';

const grounds = [Colors.white, Colors.codGray12, Colors.mariner];
const scenes = { LoadingAnimationDark, LoadingAnimationLight, ...Animations };

/** Every animated drawing by key; a press changes the ground below them. */
export default function AnimationSheet() {
  const [ground, setGround] = useState(0);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Next ground"
      onPress={() => setGround((ground + 1) % grounds.length)}
      style={[AnimationSheetStyle.sheet, { backgroundColor: grounds[ground] }]}
    >
      {Object.entries(scenes).map(([key, scene]) => (
        <View key={key} style={AnimationSheetStyle.cell}>
          <ScenePlayer source={scene} style={AnimationSheetStyle.scene} />
          <Text style={AnimationSheetStyle.name}>{key}</Text>
        </View>
      ))}
    </Pressable>
  );
}

const AnimationSheetStyle = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, padding: 12 },
  cell: { width: 108, alignItems: 'center', gap: 4 },
  scene: { width: 100, height: 100 },
  name: { color: Colors.gray90, fontSize: 11 },
});
