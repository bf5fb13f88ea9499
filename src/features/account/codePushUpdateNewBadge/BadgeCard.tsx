import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Animations } from '../../../assets/animations';
import { Images } from '../../../assets/images';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { ScenePlayer } from '../../../platform/scenePlayer';
import type { BadgeNotice } from '../../../store';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface BadgeCardProps {
  notice: BadgeNotice;
  onPress: () => void;
  onClose: () => void;
}

export function BadgeCard({ notice, onPress, onClose }: BadgeCardProps) {
  const { icon = '', isWin = false, showButton = false } = notice;
  const Badge = Images.icAchievements[icon] ?? Images.icAchievements.icNewBadge;
  return (
    <View pointerEvents="box-none" style={styles.frame}>
      <View style={styles.card}>
        <View pointerEvents="none" style={styles.badge}>
          {isWin && <ScenePlayer source={Animations.tada} style={styles.celebration} />}
          <Badge width={180} height={180} />
        </View>
        <Text role="heading" value={notice.title ?? 'achievement.notify_new_badge.title'} style={styles.title} />
        <ScrollView style={styles.scroll} showsVerticalScrollIndicator={false}>
          <Text value={notice.des ?? 'achievement.notify_new_badge.des'} style={styles.text} />
        </ScrollView>
        {(!isWin || showButton) && (
          <FilledButton
            title={notice.btnTitle ?? 'achievement.notify_new_badge.btn'}
            corner={100}
            titleStyle={styles.buttonText}
            style={styles.button}
            onPress={onPress}
          />
        )}
        <Pressable role="button" aria-label={t('common.button.close')} onPress={onClose} style={styles.close}>
          <Images.icClose width={14} height={14} fill={Colors.fuscousGray} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    justifyContent: 'center',
    paddingTop: 100,
    paddingBottom: 20,
    paddingHorizontal: 2 * MainHorizontal,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    alignItems: 'center',
    flexShrink: 1,
    paddingTop: 110,
    paddingBottom: 25,
    paddingHorizontal: MainHorizontal,
    borderRadius: 30,
    backgroundColor: Colors.white,
  },
  badge: { position: 'absolute', top: -80, width: 180, height: 180 },
  celebration: { position: 'absolute', width: 180, height: 180 },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 20,
    lineHeight: 24,
    color: Colors.codGray12,
    textAlign: 'center',
  },
  scroll: { flexGrow: 0, flexShrink: 1, marginTop: 10 },
  text: { fontSize: 15, lineHeight: 20, color: Colors.codGray12, textAlign: 'center' },
  button: { width: '80%', marginTop: 20 },
  buttonText: { fontFamily: fontFamily.primary.medium, fontSize: 14, color: Colors.white },
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
