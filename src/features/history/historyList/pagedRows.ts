import type { Fields } from '../../../api/answers';
import { signal } from '../../../utils/signal';
import { append, type Page } from './page';

/** Another question to the same list: an address of its own, and what to ask it for. */
export interface Filter {
  url?: string;
  params?: Record<string, unknown>;
}

/** What is shown of the answers so far. */
interface Held<Row, Head> {
  /** Absent until the first answer. */
  rows?: Row[];
  /** What came with page 1 and stands above the rows. */
  head?: Head;
  /** How often page 1 has come: each time the list begins anew. */
  turn: number;
}

export interface PagedState<Row, Head> extends Held<Row, Head> {
  /** "first" while page 1 is on its way, "more" while a further page is, "again" while all that is held is asked anew. */
  loading?: 'first' | 'more' | 'again';
  /** There is another page to ask for. */
  hasMore?: boolean;
  /** Page 1 could not be loaded: the rows, if any, are older ones. */
  failedFirst?: boolean;
  /** The next page could not be loaded. */
  failedMore?: boolean;
}

/** How many pages there are to ask for. */
export interface Paging {
  size: number;
  /** The address gives all rows at once. */
  isWhole?: boolean;
}

/** So many pages are read again at once, where somebody has scrolled far. */
const together = 5;

export type AskPage<Row extends object = Fields, Head = never> = (
  page: number,
  filter: Filter | undefined,
) => Promise<Page<Row, Head>>;

/**
 * The rows of a paged list. Page, filter and total change only with the answer that brings their rows: whatever fails
 * leaves a list that still fits together, and the next question continues it. An answer that was overtaken by a newer
 * question is dropped.
 */
export class PagedRows<Row extends object, Head = unknown> {
  private state: PagedState<Row, Head>;
  private page = 0;
  private total = 0;
  private filter: Filter | undefined;
  private wanted: Filter | undefined;
  private latest = 0;
  private readonly changed = signal();

  constructor(
    private readonly ask: AskPage<Row, Head>,
    private readonly paging: Paging,
    /** Page 1 of an earlier visit, shown until the new one is there. */
    earlier?: Page<Row, Head>,
  ) {
    this.state = { rows: earlier?.rows, head: earlier?.head, turn: 0, loading: 'first' };
  }

  read = () => this.state;
  subscribe = this.changed.subscribe;

  /** What is held stays unless something takes its place. */
  private write(state: Partial<PagedState<Row, Head>>) {
    const { rows, head, turn } = this.state;
    this.state = { rows, head, turn, ...state };
    this.state.hasMore = this.hasMore();
    this.changed.tell();
  }

  /** Page 1 anew, without a filter or with another one. */
  load = async (filter?: Filter): Promise<void> => {
    this.latest += 1;
    const mine = this.latest;
    this.wanted = filter;
    this.write({ loading: 'first' });
    try {
      const { rows, total, head } = await this.ask(1, filter);
      if (mine !== this.latest) return;
      this.page = 1;
      this.total = total;
      this.filter = filter;
      this.write({ rows, head, turn: this.state.turn + 1 });
    } catch {
      if (mine === this.latest) this.write({ failedFirst: true });
    }
  };

  /** Page 1 anew, with the filter that is in force. */
  refresh = () => this.load(this.filter);

  /**
   * Something has changed, and nobody has asked for it: every page that is held is read again, and the list stays where it
   * is. Page 1 alone would take away the rows that somebody is looking at.
   */
  renew = async (): Promise<void> => {
    const { rows: held, loading } = this.state;
    if (!held || this.page === 0 || loading === 'first') return this.load(this.wanted);
    this.latest += 1;
    const mine = this.latest;
    const count = this.page + Number(loading === 'more');
    this.write({ loading: 'again' });
    try {
      const pages: Page<Row, Head>[] = [];
      while (pages.length < count) {
        const next = Array.from({ length: Math.min(together, count - pages.length) }, (_, at) => pages.length + at + 1);
        pages.push(...(await Promise.all(next.map((page) => this.ask(page, this.filter)))));
        if (mine !== this.latest) return;
      }
      this.page = count;
      this.total = pages.at(-1)?.total ?? 0;
      this.write({ rows: pages.reduce<Row[]>((rows, page) => append(rows, page.rows), []), head: pages[0]?.head });
    } catch {
      if (mine === this.latest) this.write({ failedFirst: true });
    }
  };

  private hasMore(): boolean {
    const { size, isWhole } = this.paging;
    const { rows } = this.state;
    return rows !== undefined && !isWhole && this.total >= size * this.page && rows.length < this.total;
  }

  /** Asks for the next page, if there is one and nothing else is on its way; says whether it did. */
  more = (): boolean => {
    const { rows, loading } = this.state;
    if (!rows || loading || !this.hasMore()) return false;
    void this.loadMore(rows);
    return true;
  };

  private async loadMore(held: Row[]) {
    this.latest += 1;
    const mine = this.latest;
    const page = this.page + 1;
    const { failedFirst } = this.state;
    this.write({ loading: 'more', failedFirst });
    try {
      const { rows, total } = await this.ask(page, this.filter);
      if (mine !== this.latest) return;
      this.page = page;
      this.total = total;
      this.write({ rows: append(held, rows), failedFirst });
    } catch {
      if (mine === this.latest) this.write({ failedFirst, failedMore: true });
    }
  }

  /** Asks once more for the page 1 that did not come, with its filter. */
  retry = () => this.load(this.wanted);

  /** Nobody looks any more: answers on their way are dropped. */
  close = () => {
    this.latest += 1;
  };
}
