/*
 * Builds the shell of the web site's pages as HTML strings and wraps the result in a Content.
 * Callers make the inner HTML with table and questions, which escape their texts, and hand it to
 * sitePage, which escapes the title but puts the content in as it stands.
 */
import { Content } from '../../api.ts';

/**
 * Goes into the page unescaped. The rule for the last cell of a row fits table, whose second cell
 * holds the value.
 */
const style = `
:root{color-scheme:light}
body{max-width:640px;margin:0 auto;padding:28px 20px 48px;font:16px/1.6 Inter,system-ui,sans-serif;color:#1c1c1c;background:#fff}
h1{font-size:26px;line-height:1.25;margin:0 0 16px}
h2{font-size:18px;line-height:1.35;margin:32px 0 8px}
p{margin:0 0 14px}
a{color:#0344c8}
.lead{color:#5a5f6b}
img{display:block;width:100%;height:auto;border-radius:8px;margin:0 0 20px}
table{width:100%;border-collapse:collapse;font-size:15px;line-height:1.4}
td{padding:11px 0;border-top:1px solid #e6e8ee;vertical-align:top}
td:last-child{white-space:nowrap;text-align:right;padding-left:16px;font-weight:600}
details{border-top:1px solid #e6e8ee;padding:14px 0}
summary{font-weight:600;cursor:pointer}
details p{margin:10px 0 0}
`;

/**
 * Runs once over the text, so "<" becomes "&#60;" and its own ampersands stay whole. Escaping
 * twice would show "&#38;" to the reader. The result fits element text and attributes in double
 * quotes.
 */
export const escapeHTML = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** A page of the company's web site. The title is a plain text, the content HTML. */
export const sitePage = (title: string, content: string) =>
  new Content(`<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHTML(title)}</title><style>${style}</style><h1>${escapeHTML(title)}</h1>${content}</html>`);

/** Rows of what something is and what it comes to. */
export const table = (rows: [what: string, value: string][]) =>
  `<table>${rows.map((row) => `<tr>${row.map((cell) => `<td>${escapeHTML(cell)}</td>`).join('')}</tr>`).join('')}</table>`;

/** Questions that open under a finger. */
export const questions = (entries: [question: string, answer: string][]) =>
  entries
    .map(
      ([question, answer]) =>
        `<details><summary>${escapeHTML(question)}</summary><p>${escapeHTML(answer)}</p></details>`,
    )
    .join('');
