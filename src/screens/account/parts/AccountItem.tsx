import { Pressable, StyleSheet } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import type { AccountMenuSection } from '../menu';

interface AccountItemProps {
  section: AccountMenuSection;
  isActive: boolean;
  onSelectMenu: (title: AccountMenuSection['title']) => void;
}

/** The title of a section; the chosen one takes no press. */
export function AccountItem({ section, isActive, onSelectMenu }: AccountItemProps) {
  const { title, subTitle, screen } = section;
  const choose = () => {
    if (!isActive) onSelectMenu(title);
  };
  return (
    <Pressable
      role={screen ? 'button' : 'tab'}
      aria-selected={screen ? undefined : isActive}
      onPress={choose}
      style={({ pressed }) => [styles.container, pressed && !isActive && styles.pressed]}
    >
      <Text value={title} maxFontSizeMultiplier={1.2} style={[styles.title, isActive && styles.active]} />
      {subTitle && <Text value={subTitle} style={styles.subTitle} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.5 },
  title: { fontFamily: fontFamily.primary.medium, fontSize: 25, lineHeight: 30, color: Colors.white },
  active: { color: '#F77F00' },
  subTitle: { marginLeft: 6, marginTop: 8, fontSize: 12, color: Colors.white },
});
