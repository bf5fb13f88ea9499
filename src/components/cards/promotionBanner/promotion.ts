/** A promotion as its services write it: some in lower case, some with capitals. */
export interface Promotion {
  name?: string | null;
  Name?: string | null;
  description?: string | null;
  Description?: string | null;
  image_url?: string | null;
  ImageURL?: string | null;
  to_date?: string | null;
  ToDate?: string | null;
  key?: string | null;
  term?: unknown;
}

export const readPromotion = (item: Promotion) => ({
  name: item.name || item.Name,
  description: item.description || item.Description,
  image: item.image_url || item.ImageURL,
  end: item.to_date || item.ToDate,
  isWide: item.key === 'borrow' && !item.term,
});
