import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import type { CursorPlace } from '../../../platform/richText';

/** A line above and below it. */
const margin = 28;

/**
 * The editor is as high as its text and never scrolls: the page around it follows the cursor, also when the keyboard
 * comes. `page` goes to the ScrollView, `place` to the view that holds the editor in it, `onCursor` to the editor.
 */
export function useCursorInSight() {
  const ref = useRef<ScrollView>(null);
  const known = useRef<{ offset: number; room: number; start: number; cursor?: CursorPlace }>({
    offset: 0,
    room: 0,
    start: 0,
  });
  const know = (part: Partial<typeof known.current>) => {
    Object.assign(known.current, part);
    const { offset, room, start, cursor } = known.current;
    if (!cursor || room === 0) return;
    const top = Math.max(start + cursor.top - margin, 0);
    const bottom = start + cursor.bottom + margin;
    if (top < offset) ref.current?.scrollTo({ y: top, animated: false });
    else if (bottom > offset + room) ref.current?.scrollTo({ y: bottom - room, animated: false });
  };
  return {
    page: {
      ref,
      scrollEventThrottle: 16,
      // Whoever scrolls looks at something else: the next letter brings the cursor back.
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        known.current.offset = nativeEvent.contentOffset.y;
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => know({ room: nativeEvent.layout.height }),
      // A new line has room only now.
      onContentSizeChange: () => know({}),
    },
    place: { onLayout: ({ nativeEvent }: LayoutChangeEvent) => know({ start: nativeEvent.layout.y }) },
    onCursor: (cursor?: CursorPlace) => know({ cursor }),
  };
}
