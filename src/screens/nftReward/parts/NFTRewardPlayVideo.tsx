/*
 * Plays one video, named by its content hash, in a box with a mark in the corner, and lays a
 * spinner over it until the player reports that it has loaded or failed. It plays only while the
 * caller has not paused it, the screen is open and the IsTabOpen context is true, which it is
 * unless a provider says otherwise. With an empty hash only the box and the mark are drawn.
 */
import { createContext, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { ActivityIndicator } from '../../../components';
import { useIsScreenOpen } from '../../../components/pages/hooks';
import { Video } from '../../../platform/video';
import { Colors, MainHorizontal, useDimensions } from '../../../theme';
import { getUrlVideo } from './rewards';

/** Whether the tab that a video stands in is the chosen one. */
export const IsTabOpen = createContext(true);

interface NFTRewardPlayVideoProps {
  /** The hash of its content. */
  source?: string;
  /** What it shows. */
  label?: string;
  paused?: boolean;
  /** Whoever has pressed to see it gets the player's own controls. */
  controls?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
}

/** A reward's video, again and again while somebody can see it. */
export function NFTRewardPlayVideo(props: NFTRewardPlayVideoProps) {
  const { source = '', label = '', paused = false, controls = false, containerStyle, videoStyle } = props;
  // Both values are read on each render before every() combines them; with && the context would go
  // unread while the screen is closed.
  const isSeen = [useIsScreenOpen(), use(IsTabOpen)].every(Boolean);
  // Keeps the hash that has settled and not a mere flag, so a new source counts as unsettled
  // without any reset: after "a" has loaded, a change to "b" brings the spinner back.
  const [settled, setSettled] = useState<string>();
  const { width } = useDimensions();
  // The side of the square, 460 at most: a width of 400 with margins of 16 would give 368.
  const itemWidth = Math.min(width - 2 * MainHorizontal, 460);
  // A failure settles the video too, or the spinner would turn forever over one that cannot come.
  const settle = () => setSettled(source);
  return (
    <View style={[styles.box, { height: itemWidth }, containerStyle]}>
      {source !== '' && (
        <Video
          key={source}
          source={getUrlVideo(source)}
          label={label}
          paused={paused || !isSeen}
          controls={controls}
          muted={!controls}
          onLoaded={settle}
          onFailed={settle}
          style={[styles.video, { width: itemWidth, height: itemWidth }, videoStyle]}
        />
      )}
      {source !== '' && settled !== source && !paused && (
        <View style={styles.loader}>
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
      <View aria-hidden style={styles.mark}>
        <Images.icLogoNew width={18} height={18} fill={Colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: '#D8D8D8',
    boxShadow: '0 4px 14px #0000002E',
  },
  video: { borderRadius: 5 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  mark: { position: 'absolute', top: 10, right: 10, pointerEvents: 'none' },
});
