/** Lines that fit on a page. */
const height = 44;
const margin = 56;

/** Text in a document has the signs of Western Europe, and three that it needs for itself. */
const clean = (text: string) =>
  [...text.replace(/[’‘]/g, "'").replace(/[“”]/g, '"').replace(/[–—]/g, '-')]
    .map((sign) => (sign.charCodeAt(0) > 255 ? '?' : sign))
    .join('')
    .replace(/[\\()]/g, '\\$&');

/** A plain document: a title, and lines whose columns are `columns` points from the left. */
export function pdf(title: string, rows: string[][], columns = [0]): Buffer {
  // At least one page, so that a document without rows still shows its title. 45 rows make two
  // pages, the second with a single row.
  const pages = Array.from({ length: Math.max(Math.ceil(rows.length / height), 1) }, (_, page) =>
    rows.slice(page * height, (page + 1) * height),
  );
  const write = (text: string, x: number, y: number, font: string) =>
    `BT /${font} Tf ${margin + x} ${y} Td (${clean(text)}) Tj ET`;
  // Row 0 stands at 738, and row 43, the last of a full page, at 738 - 43 * 15 = 93.
  const contents = pages.map((lines, page) =>
    [
      write(page ? `${title} (${page + 1})` : title, 0, 770, 'B 16'),
      ...lines.flatMap((cells, line) =>
        cells.map((cell, at) => write(cell, columns[at] ?? 0, 738 - line * 15, 'R 10')),
      ),
    ].join('\n'),
  );
  // Objects 1 to 4 are the catalog, the list of pages and the two fonts. Each page then takes two
  // numbers, its own and that of its content: 5 and 6, then 7 and 8.
  const numberOf = (page: number) => 5 + page * 2;
  // The order is the numbering: references such as `2 0 R` hold only while nothing is moved or put
  // in between.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, page) => `${numberOf(page)} 0 R`).join(' ')}]>>`,
    ...['Helvetica', 'Helvetica-Bold'].map(
      (font) => `<</Type/Font/Subtype/Type1/BaseFont/${font}/Encoding/WinAnsiEncoding>>`,
    ),
    ...contents.flatMap((content, page) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</R 3 0 R/B 4 0 R>>>>/Contents ${numberOf(page) + 1} 0 R>>`,
      `<</Length ${content.length}>>stream\n${content}\nendstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  // The table needs offsets in bytes. The length in characters serves, because `clean` leaves no
  // sign above 255 and latin1 writes each as one byte.
  const places = objects.map((object, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj${object}endobj\n`;
    return place;
  });
  // An entry must be exactly 20 bytes long, hence the padding and the space before the line break.
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  // `file` doesn't have the table yet, so its length is where the table will begin.
  const end = `trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return Buffer.from(`${file}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}${end}`, 'latin1');
}
