import { useEffect, useState } from 'react';
import { type BlogDetails, type BlogPost, BlogServices, withPatience } from '../../api';
import { navigate } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../tables';

/** A post's picture and author, which come after its text. Nobody waits for them for long. */
export function usePost({ link, featured_media, author }: BlogPost) {
  const [details, setDetails] = useState<BlogDetails>();
  const [disabled, setDisabled] = useState(true);
  useEffect(() => {
    const loading = BlogServices.getDetails({ featured_media, author }).then(setDetails);
    void withPatience(loading).then(() => setDisabled(false));
  }, [featured_media, author]);
  return { details, disabled, openDetail: () => navigate(Route.BLOG_DETAIL, { link }) };
}
