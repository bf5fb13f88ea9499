import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { FormErrors } from '../../../store';

/** Brings the first field into sight that something is wrong with: it can lie far above the button. */
export function usePlaces() {
  const page = useRef<ScrollView>(null);
  const tops = useRef(new Map<string, number>());

  /** Where these fields stand together. */
  const group = (...fields: string[]) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      for (const field of fields) tops.current.set(field, nativeEvent.layout.y);
    },
  });
  const showFirst = (errors: FormErrors) => {
    const y = Math.min(...Object.keys(errors).map((field) => tops.current.get(field) ?? 0));
    page.current?.scrollTo({ y, animated: true });
  };
  return { page, group, showFirst };
}
