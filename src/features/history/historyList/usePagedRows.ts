import { useEffect, useState, useSyncExternalStore } from 'react';
import { type AskPage, PagedRows, type Paging } from './pagedRows';

/** The pages of one subject; another subject starts with an empty list. */
export function usePagedRows(subject: string, ask: AskPage, paging: Paging): PagedRows {
  const [open, setOpen] = useState(() => ({ subject, pages: new PagedRows(ask, paging) }));
  let { pages } = open;
  if (open.subject !== subject) {
    pages = new PagedRows(ask, paging);
    setOpen({ subject, pages });
  }

  useEffect(() => {
    void pages.load();
    return pages.close;
  }, [pages]);

  return pages;
}

export const usePagedState = (pages: PagedRows) => useSyncExternalStore(pages.subscribe, pages.read, pages.read);
