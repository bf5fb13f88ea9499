import type { Drawing } from '../../../assets/images';
import { documents } from '../img/ic_document';

const endings: [ending: RegExp, kind: keyof typeof documents][] = [
  [/pdf$/i, 'pdf'],
  [/docx?$/i, 'doc'],
  [/(csv|xlsx?)$/i, 'xls'],
  [/pptx?$/i, 'ppt'],
  [/zip$/i, 'zip'],
];

/** The drawing of a file's kind, by its name or by its ending alone. */
export const getIconExtension = (name: string): Drawing =>
  documents[endings.find(([ending]) => ending.test(name))?.[1] ?? 'attach'];
