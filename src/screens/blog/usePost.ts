import { useEffect, useState } from 'react';
import { type BlogDetails, type BlogPost, BlogServices, withPatience } from '../../api';
import { navigate } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../tables';

/** A row that is scrolled back to is there at once. */
const known = new Map<string, BlogDetails>();

/** A post's picture and author, which come after its text. Nobody waits for them for long. */
export function usePost({ link, featured_media, author }: BlogPost) {
  const key = `${featured_media} ${author}`;
  const [details, setDetails] = useState(() => known.get(key));
  const [disabled, setDisabled] = useState(!details);
  useEffect(() => {
    if (known.has(key)) return;
    const loading = BlogServices.getDetails({ featured_media, author }).then((found) => {
      known.set(key, found);
      setDetails(found);
    });
    void withPatience(loading).then(() => setDisabled(false));
  }, [key, featured_media, author]);
  return { details, disabled, openDetail: () => navigate(Route.BLOG_DETAIL, { link }) };
}
