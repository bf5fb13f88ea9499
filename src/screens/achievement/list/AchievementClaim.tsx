/*
 * Draws a white row with an animated gift box, a sentence about points and a button that claims
 * them. It keeps no state: the parent passes the number and the busy flag and acts on the press.
 * The sentence is three texts nested in an outer one, so it wraps as one paragraph with the number
 * in bold.
 */
import { StyleSheet, View } from 'react-native';
import { Animations } from '../../../assets/animations';
import { FilledButton, Text } from '../../../components';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { points } from '../parts/reward';

interface AchievementClaimProps {
  /**
   * A plain count. points() adds the separators and the word, so 5000 reads "5,000 points" in
   * English.
   */
  point: number;
  isBusy: boolean;
  onClaim: () => void;
}

/** The points of the day, which wait to be claimed. */
export const AchievementClaim = ({ point, isBusy, onClaim }: AchievementClaimProps) => (
  <View style={styles.row}>
    <ScenePlayer source={Animations.giftBox} style={styles.gift} />
    <Text style={styles.text}>
      <Text value="achievement.daily_login.des2" style={styles.text} />
      <Text originalValue={points(point)} style={[styles.text, styles.points]} />
      <Text value="achievement.daily_login.des3" style={styles.text} />
    </Text>
    <FilledButton title="achievement.daily_login.btn" loading={isBusy} onPress={onClaim} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    marginTop: 24,
    marginHorizontal: MainHorizontal,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  gift: { width: 40, height: 40 },
  text: { flexShrink: 1, flexGrow: 1, flexBasis: 120, fontSize: 13, lineHeight: 18, color: Colors.black },
  points: { fontFamily: fontFamily.primary.bold },
  button: { flexGrow: 0, width: 100 },
});
