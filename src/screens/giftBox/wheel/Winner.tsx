/*
 * Shows the prize over a looping animation and offers two buttons, one to close and one that
 * depends on the kind of prize. It acts on nothing itself: the choice goes to onChoose, and the
 * caller removes the dialog and does what follows.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GIFT_TYPE, type GiftHistoryItem } from '../../../api';
import { Animations } from '../../../assets/animations';
import { FilledButton, Image, Text } from '../../../components';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { fontFamily } from '../../../theme';
import { RenderHistoryTitle } from '../parts/RenderHistoryTitle';

/**
 * The caller closes the dialog for each of these; 'share' and 'lottery' add a step of their own.
 */
export type Next = 'close' | 'share' | 'lottery';

/** What has been won, and what comes next: whatever is pressed first. */
export function Winner({ item, onChoose }: { item: GiftHistoryItem; onChoose: (next: Next) => void }) {
  // Decides the heading, the second button's title and what that button reports: a lottery prize
  // leads to 'lottery', another one to 'share'.
  const isLottery = item.Type === GIFT_TYPE.LOTTERY;
  // A ref changes at once, where state would wait for the next render: a quick second press
  // already finds it true. It is never set back, so one dialog reports one choice and the caller's
  // reload runs once.
  const isChosen = useRef(false);
  const choose = (next: Next) => {
    if (isChosen.current) return;
    isChosen.current = true;
    onChoose(next);
  };
  return (
    <View style={styles.body}>
      <View aria-hidden style={styles.party}>
        <ScenePlayer source={Animations.giftBoxCongrats} loop style={styles.scene} />
      </View>
      <Image aria-hidden source={item.Icon} style={styles.icon} />
      {isLottery ? (
        <Text role="heading" value="gift_box.earn_food" style={styles.text} />
      ) : (
        <RenderHistoryTitle item={item} style={styles.text} />
      )}
      <View style={styles.buttons}>
        <FilledButton
          title="common.button.close"
          btnType="secondary"
          onPress={() => choose('close')}
          style={styles.button}
        />
        <FilledButton
          title={isLottery ? 'gift_box.btn_lottery' : 'gift_box.btn_share'}
          colors={['#0031D9', '#1F6BD6']}
          onPress={() => choose(isLottery ? 'lottery' : 'share')}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The animation is taken out of the layout and comes first in the tree, so it plays behind the
 * icon and the text without pushing them down. It lets touches through.
 */
const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', alignItems: 'center', rowGap: 16, paddingTop: 56 },
  party: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  scene: { width: 220, height: 220 },
  icon: { width: 55, height: 55, marginBottom: 20 },
  text: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: '#FFFFFFE6',
    textAlign: 'center',
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 15,
    lineHeight: 22,
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', columnGap: 10, marginTop: 20 },
  button: { flex: 1 },
});
