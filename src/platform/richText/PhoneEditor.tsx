import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { openLink } from '../openLink';
import Editor from './Editor';
import type { RichTextEditorProps } from './types';

/** The editor in its web view, which is as high as the text. */
export function PhoneEditor(props: RichTextEditorProps) {
  const { minHeight, onHeight, backgroundColor } = props;
  const [height, setHeight] = useState(minHeight);
  // Where the web view finds the face of our texts. Without it, it takes the phone's own.
  const [font, setFont] = useState<string>();
  useEffect(() => {
    Asset.loadAsync(Inter_400Regular)
      .then(([face]) => setFont(face?.localUri ?? undefined))
      .catch(() => undefined);
  }, []);
  return (
    <Editor
      {...props}
      font={font}
      onHeight={(next) => {
        setHeight(Math.max(next, minHeight));
        onHeight(next);
      }}
      dom={{
        useExpoDOMWebView: false,
        scrollEnabled: false,
        keyboardDisplayRequiresUserAction: false,
        hideKeyboardAccessoryView: true,
        // Nothing leads away from the text, whatever is in it.
        onShouldStartLoadWithRequest: ({ url, isTopFrame, navigationType }) => {
          if (isTopFrame === false || navigationType !== 'click') return true;
          void openLink(url);
          return false;
        },
        style: { height, backgroundColor },
      }}
    />
  );
}
