import { TextInput } from 'react-native';
import type { RichTextEditorProps } from '../../platform/richText';

/** In place of the editor, which needs a browser: each text is one paragraph. */
export const plainEditor = {
  ...jest.requireActual<object>('../../platform/richText/isFrameOf'),
  fetchRichTextEditor: () => undefined,
  loadRichTextEditor: async () => (props: RichTextEditorProps) => (
    <TextInput
      aria-label={props.label}
      defaultValue={props.initial.replaceAll(/<[^>]+>/g, '')}
      onChangeText={(text) => props.onChange(`<p>${text}</p>`)}
    />
  ),
};
