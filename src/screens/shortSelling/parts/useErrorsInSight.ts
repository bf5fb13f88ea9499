import { useRef } from 'react';
import type { ScrollView } from 'react-native';

/** The prices at which a position closes stand at the end of the forms: what is wrong there is brought into sight. */
export function useErrorsInSight() {
  const page = useRef<ScrollView>(null);
  const onErrors = (errors: object) => {
    const isAtEnd = Object.keys(errors).every((field) => field === 'stopPrice' || field === 'profitPrice');
    if (isAtEnd) page.current?.scrollToEnd();
    else page.current?.scrollTo({ y: 0 });
  };
  return { page, onErrors };
}
