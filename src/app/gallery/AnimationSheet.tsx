/*
 * Plays all animated scenes at once, so that each can be compared on white and on a dark ground.
 * The two loading scenes are merged with the registry into one record, and each entry becomes a
 * named pair of players. Nothing is shared between the pairs.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Animations } from '../../assets/animations';
import { LoadingAnimationDark } from '../../assets/animations/LoadingAnimationDark';
import { LoadingAnimationLight } from '../../assets/animations/LoadingAnimationLight';
import { ScenePlayer } from '../../platform/scenePlayer';
import { Colors } from '../../theme';

/**
 * A key that also exists in Animations would be taken from there, as the later spread wins.
 */
const scenes = { LoadingAnimationDark, LoadingAnimationLight, ...Animations };
/**
 * The colours also serve as React keys, so no two may be equal. At half the width each, two fill a
 * row of the pair.
 */
const grounds = [Colors.white, Colors.codGray12];

/** Every animated drawing by key, on a light and on a dark ground. */
export default function AnimationSheet() {
  return (
    <View style={AnimationSheetStyle.sheet}>
      {Object.entries(scenes).map(([key, scene]) => (
        <View key={key} style={AnimationSheetStyle.pair}>
          <Text style={AnimationSheetStyle.name}>{key}</Text>
          {grounds.map((backgroundColor) => (
            <View key={backgroundColor} style={[AnimationSheetStyle.ground, { backgroundColor }]}>
              <ScenePlayer source={scene} style={AnimationSheetStyle.scene} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const AnimationSheetStyle = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, padding: 12 },
  pair: { width: 360, flexDirection: 'row', flexWrap: 'wrap', borderRadius: 12, overflow: 'hidden' },
  name: { width: '100%', color: Colors.gray90, fontSize: 12, paddingVertical: 4 },
  ground: { width: '50%', alignItems: 'center', padding: 15 },
  scene: { width: 150, height: 150 },
});
