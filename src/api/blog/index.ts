import { settings } from '../../settings';
import { fetchTool } from '../fetchTool';

/** A text as the blog writes it: HTML. */
interface Rendered {
  rendered?: string | null;
}

export interface BlogPost {
  id: number;
  link: string;
  date?: string;
  title?: Rendered;
  excerpt?: Rendered;
  /** The numbers of its picture and its author. */
  featured_media?: number;
  author?: number;
}

export interface BlogAuthor {
  name?: string;
  description?: string;
}

export interface BlogDetails {
  /** Addresses by size. */
  pictures: Partial<Record<string, { source_url?: string }>>;
  author: BlogAuthor;
}

const api = 'wp-json/wp/v2';
const posts = `${settings.DOMAIN_URL}blog/${api}/posts`;
const blog = `${(settings.BLOG_URLS[0] ?? '').replace(/\/$/, '')}/${api}`;

/** The status with which the blog refuses a page behind its last one. */
const refusedPage = 400;

/** An empty page is the end of the list. */
async function getPosts(page: number): Promise<BlogPost[]> {
  try {
    const answer = await fetchTool.get<BlogPost[] | null>(posts, { params: { page } });
    if (answer && !Array.isArray(answer)) throw new Error('no list in the answer');
    return answer ?? [];
  } catch (failure) {
    if (page > 1 && (failure as { status?: number }).status === refusedPage) return [];
    throw failure;
  }
}

/** What was asked once is the same for everybody, and doesn't change while somebody reads. */
const answers = new Map<string, Promise<unknown>>();
function askOnce<Answer>(url: string): Promise<Answer> {
  const known = answers.get(url) ?? fetchTool.get(url);
  answers.set(url, known);
  known.catch(() => answers.delete(url));
  return known as Promise<Answer>;
}

/** The picture and the author of a post. Both have to be there. */
async function getDetails({ featured_media, author }: Pick<BlogPost, 'featured_media' | 'author'>) {
  const [media, person] = await Promise.all([
    askOnce<{ media_details?: { sizes?: BlogDetails['pictures'] } }>(`${blog}/media/${featured_media}`),
    askOnce<BlogAuthor>(`${blog}/users/${author}`),
  ]);
  return { pictures: media?.media_details?.sizes ?? {}, author: person ?? {} } satisfies BlogDetails;
}

/** The company's blog. It is read by everybody: nothing tells it who asks. */
export const BlogServices = { address: posts, getPosts, getDetails };
