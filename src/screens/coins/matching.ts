/** The records of which one of the fields contains the text, whatever the case. */
export function matching<Item>(items: Item[], text = '', fields: (keyof Item)[]): Item[] {
  const wanted = text.toLocaleLowerCase();
  if (!wanted) return items;
  return items.filter((item) =>
    fields.some((field) =>
      String(item[field] ?? '')
        .toLocaleLowerCase()
        .includes(wanted),
    ),
  );
}
