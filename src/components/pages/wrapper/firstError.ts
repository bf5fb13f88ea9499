import { createContext, type RefObject, use, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useFormName } from '../../../store';

/** What scrolls around a field. */
export const PageScroll = createContext<RefObject<ScrollView | null> | undefined>(undefined);

interface Place {
  form: string;
  view: RefObject<View | null>;
  page: RefObject<ScrollView | null>;
}
const wrong = new Set<Place>();

/** For the outermost view of a field: `showFirstError` finds it there while something is wrong with it. */
export function useErrorPlace(isWrong: boolean): RefObject<View | null> {
  const view = useRef<View>(null);
  const form = useFormName();
  const page = use(PageScroll);
  useLayoutEffect(() => {
    if (!isWrong || !form || !page) return undefined;
    const place = { form, view, page };
    wrong.add(place);
    return () => void wrong.delete(place);
  }, [isWrong, form, page]);
  return view;
}

/** What phones and browsers tell alike of what is drawn. */
interface Drawn {
  getBoundingClientRect?(): { top: number; bottom: number };
  scrollTop?: number;
}
const drawnOf = (page: ScrollView) => (page.getNativeScrollRef?.() ?? page) as Drawn;
const boxOf = (drawn: unknown) => (drawn as Drawn | null)?.getBoundingClientRect?.();

/** A line of what stands above the field stays in sight with it. */
const above = 40;

/** After a form was sent in vain: its first wrong field may lie far above the button, or below it. */
export function showFirstError(form: string) {
  // By then the fields know.
  setTimeout(() => {
    const fields = [...wrong].flatMap((place) => {
      const box = place.form === form && boxOf(place.view.current);
      return box ? [{ top: box.top, bottom: box.bottom, page: place.page.current }] : [];
    });
    const first = fields.sort((one, other) => one.top - other.top)[0];
    const frame = first?.page && drawnOf(first.page);
    const seen = boxOf(frame);
    if (!first || !seen || (first.top >= seen.top && first.bottom <= seen.bottom)) return;
    const y = first.top - seen.top + (frame?.scrollTop ?? 0) - above;
    first.page?.scrollTo({ y: Math.max(y, 0), animated: true });
  });
}
