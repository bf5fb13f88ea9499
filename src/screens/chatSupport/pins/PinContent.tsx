/*
 * Draws the text of a pin through the message parser, cut to the wanted number of lines, or a
 * fixed line about an image when the text is empty or missing.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../../components';
import { MessageParser } from '../messages/MessageParser';

/** What a pinned message says; one of pictures alone says so. */
export const PinContent = ({ content, numberOfLines }: { content?: string; numberOfLines: number }) =>
  content ? (
    <MessageParser message={content} disabled numberOfLines={numberOfLines} containerStyle={styles.text} />
  ) : (
    <Text value="chat_support.pin_message.pined_image" style={styles.text} />
  );

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 19, color: '#D8D8D7' } });
