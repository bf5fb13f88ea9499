/*
 * Builds a workbook of one sheet as five XML parts, zips them and wraps the bytes in a `Content`.
 * Numbers become number cells and text is written inside its cell, so there is no separate table
 * of strings. The parts find each other by path and by the ID `r1`, so a change to either has to
 * be made on both ends.
 */
import { strToU8, zipSync } from 'fflate';
import { Content } from './api.ts';

type Cell = string | number | null | undefined;

const declaration = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>\n';
const schema = 'http://schemas.openxmlformats.org';
const sheets = `${schema}/spreadsheetml/2006/main`;
const relations = `${schema}/officeDocument/2006/relationships`;
const packages = `${schema}/package/2006`;
const kind = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

/**
 * Tab, line feed and carriage return stay, as XML allows them. The signs are replaced in a single
 * pass, so the `&` of a fresh `&#60;` isn't escaped again.
 */
const safe = (text: string) =>
  text
    // XML has no place for control characters.
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
    .replace(/[\0-\x08\x0b\x0c\x0e-\x1f]/g, '')
    .replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** 0 is A, 26 is AA. */
const column = (index: number): string =>
  index < 0 ? '' : column(Math.floor(index / 26) - 1) + String.fromCharCode(65 + (index % 26));

function cell(value: Cell, place: string) {
  // A missing value leaves a gap without shifting the rest, because each cell names its own place.
  if (value === null || value === undefined) return '';
  if (typeof value === 'number') return `<c r="${place}"><v>${value}</v></c>`;
  return `<c r="${place}" t="inlineStr"><is><t xml:space="preserve">${safe(value)}</t></is></c>`;
}

/**
 * Both indexes count from 0: the second cell of the first row is `B1`, and the one at index 27 is
 * `AB1`.
 */
const row = (cells: Cell[], index: number) =>
  `<row r="${index + 1}">${cells.map((value, at) => cell(value, `${column(at)}${index + 1}`)).join('')}</row>`;

/** A workbook of one sheet, as an export of the platform answers. */
export function spreadsheet(name: string, rows: Cell[][]): Content {
  const override = (part: string, type: string) => `<Override PartName="${part}" ContentType="${kind}.${type}+xml"/>`;
  // Each relations file holds a single link, so both can use the same ID.
  const relation = (type: string, target: string) =>
    `<Relationships xmlns="${packages}/relationships"><Relationship Id="r1" Type="${relations}/${type}" Target="${target}"/></Relationships>`;
  const files = {
    '[Content_Types].xml':
      `<Types xmlns="${packages}/content-types">` +
      '<Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>' +
      `${override('/xl/workbook.xml', 'sheet.main')}${override('/xl/worksheets/sheet1.xml', 'worksheet')}</Types>`,
    '_rels/.rels': relation('officeDocument', 'xl/workbook.xml'),
    'xl/workbook.xml': `<workbook xmlns="${sheets}" xmlns:r="${relations}"><sheets><sheet name="${safe(name)}" sheetId="1" r:id="r1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': relation('worksheet', 'worksheets/sheet1.xml'),
    'xl/worksheets/sheet1.xml': `<worksheet xmlns="${sheets}"><sheetData>${rows.map(row).join('')}</sheetData></worksheet>`,
  };
  // The bytes are UTF-8, as the declaration in front of each part says.
  const bytes = zipSync(
    Object.fromEntries(Object.entries(files).map(([path, xml]) => [path, strToU8(declaration + xml)])),
  );
  return new Content(Buffer.from(bytes), `${kind}.sheet`);
}
