/*
 * Draws the section of the drawer that holds the description, under the same kind of heading as
 * the sections next to it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { ForumSectionHeader } from '../parts/ForumSectionHeader';

export const ForumTopicAbout = ({ desc }: { desc: string }) => (
  <View>
    <ForumSectionHeader title="community.about" />
    <Text value={desc} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 21, color: '#D5D9E2' } });
