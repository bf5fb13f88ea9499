import { fetchTool } from '../../../api';
import { recordOf } from '../../../api/answers';
import { readPage, usePagedRows } from '../../../features/history/historyList';

const limit = 20;

/** The pages of one of the customer's lists; what stands behind `url` as `params` is asked with each. */
export const useLotteryPages = (url: string, params: Record<string, string | undefined>) =>
  usePagedRows(
    `${url} ${JSON.stringify(params)}`,
    async (page) => {
      const answer = await fetchTool.get(url, { params: { page, limit, ...params } });
      // Each ticket tells how many there are.
      return { ...readPage(answer, limit), head: Number(recordOf(answer).total) || undefined };
    },
    { size: limit },
  );
