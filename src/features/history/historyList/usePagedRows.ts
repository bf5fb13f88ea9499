import { useEffect, useState, useSyncExternalStore } from 'react';
import { askShared, heldAnswer, useChanges } from '../../../api';
import { tellPlainly } from '../../../store';
import { behind } from '../../../utils/behind';
import type { Page } from './page';
import { type AskPage, type Filter, PagedRows, type Paging } from './pagedRows';

/**
 * The pages of one subject, which begins with the address of the list. Another visit shows the first page of the last
 * one until the new one is there; another subject starts with its own.
 */
export function usePagedRows<Row extends object, Head>(
  subject: string,
  ask: AskPage<Row, Head>,
  paging: Paging,
): PagedRows<Row, Head> {
  const start = () => {
    const askPage: AskPage<Row, Head> = (page, filter) =>
      page > 1 || filter ? ask(page, filter) : askShared(subject, () => ask(page, filter));
    return new PagedRows(askPage, paging, heldAnswer<Page<Row, Head>>(subject));
  };
  const [open, setOpen] = useState(() => ({ subject, pages: start() }));
  let { pages } = open;
  if (open.subject !== subject) {
    pages = start();
    setOpen({ subject, pages });
  }

  useEffect(() => {
    const load = () => void pages.load();
    // The rows of the last visit are drawn first.
    const forget = pages.read().rows ? behind(load) : load();
    return () => {
      forget?.();
      pages.close();
    };
  }, [pages]);

  useChanges(subject, pages.renew);

  return pages;
}

export const usePagedState = <Row extends object, Head>(pages: PagedRows<Row, Head>) =>
  useSyncExternalStore(pages.subscribe, pages.read, pages.read);

/** Whoever filters has to learn that the rows are still the former ones. */
export async function filterRows(pages: PagedRows<object>, filter: Filter) {
  await pages.load(filter);
  if (pages.read().failedFirst) tellPlainly('common.error');
}
