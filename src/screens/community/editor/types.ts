import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CursorPlace, TextFormat } from '../../../platform/richText';

/** What others can do with an editor: all of it happens where the cursor stands. */
export interface ForumEditorHandle {
  insertImage(address: string, style: string): void;
  insertLink(text: string, address: string): void;
  insertHTML(markup: string): void;
  /** In place of all that is there. */
  setContentHTML(markup: string): void;
  toggle(format: TextFormat): void;
  /** Hears the formats at the cursor, now and whenever they change. Gives the way to stop. */
  hearFormats(listener: (formats: TextFormat[]) => void): () => void;
}

export interface ForumEditorStyle {
  backgroundColor: string;
  placeholderColor: string;
  color: string;
}

export interface ForumEditorProps {
  editorRef?: Ref<ForumEditorHandle>;
  /** What is there at first; a later one changes nothing. */
  initialContentHTML?: string;
  /** The whole HTML, after every change. */
  onChange?: (html: string) => void;
  /** Shows the text alone. */
  disabled?: boolean;
  initialFocus?: boolean;
  editorStyle?: Partial<ForumEditorStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  initialHeight?: number;
  onHeightChange?: (height: number) => void;
  onCursor?: (place?: CursorPlace) => void;
}
