import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily } from '../../../theme';
import { Text } from '../../display/text';
import { useLayerTitle } from '../../sheets/modalLayer';

interface HeaderModalTitleProps {
  /** A text key, or the text itself. */
  title?: string;
  /** The same, or an element. */
  desc?: ReactNode;
  badgeTitle?: string;
  theme?: 'light' | 'dark';
  badgeTagStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The top of a sheet: a small tag, the title and what the sheet is for. */
export function HeaderModalTitle(props: HeaderModalTitleProps) {
  const { title, desc, badgeTitle, theme = 'dark', badgeTagStyle, headerTitleStyle, containerStyle } = props;
  const isLight = theme === 'light';
  const layerTitle = useLayerTitle();
  return (
    <View style={[styles.container, containerStyle]}>
      {Boolean(badgeTitle) && (
        <View style={[styles.tag, badgeTagStyle, isLight && styles.lightTag]}>
          <Text value={badgeTitle} style={[styles.tagText, isLight && styles.lightTagText]} />
        </View>
      )}
      <Text
        id={layerTitle}
        role="heading"
        value={title}
        style={[styles.title, headerTitleStyle, isLight && styles.lightTitle]}
      />
      {typeof desc === 'string' ? <Text value={desc} style={[styles.desc, isLight && styles.lightDesc]} /> : desc}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginHorizontal: 20 },
  tag: {
    alignSelf: 'flex-start',
    marginTop: 10,
    marginBottom: 5,
    paddingVertical: 4,
    paddingHorizontal: 15,
    borderRadius: 5,
    backgroundColor: '#2D2E38',
  },
  lightTag: { backgroundColor: '#CCE7DE' },
  tagText: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 10,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#898EA3',
  },
  lightTagText: { color: '#006847' },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 21, color: Colors.white },
  lightTitle: { color: Colors.black },
  desc: { fontSize: 14, lineHeight: 20, color: '#9A9FB3', marginTop: 10 },
  lightDesc: { color: '#616472' },
});
