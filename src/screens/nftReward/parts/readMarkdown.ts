/** A piece of a line. */
export interface Piece {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  link?: string;
}
export interface Block {
  kind: 'heading' | 'text' | 'item';
  /** In front of an item: "•" or "1." */
  mark?: string;
  pieces: Piece[];
}

/**
 * The double marks must stand before the single ones: otherwise "**a**" would be read as an italic
 * "*a" with a star left over. The lazy .+? stops at the nearest closing mark.
 */
const marks = /\[([^\]]+)\]\(([^)\s]+)\)|\*\*(.+?)\*\*|__(.+?)__|\*(.+?)\*|_(.+?)_|`([^`]+)`/;

function readLine(line: string): Piece[] {
  const found = marks.exec(line);
  if (!found) return line ? [{ text: line }] : [];
  const [all, label, link, strong, alsoStrong, slanted, alsoSlanted, code] = found;
  const bold = strong ?? alsoStrong;
  const italic = slanted ?? alsoSlanted;
  // What stands between the marks is not read again: "**a _b_**" becomes one bold piece "a _b_".
  const piece: Piece = { text: label ?? bold ?? italic ?? code ?? '' };
  if (link) piece.link = link;
  if (bold) piece.isBold = true;
  if (italic) piece.isItalic = true;
  // The rest on either side goes through the same function, so "A **b** c" gives "A ", a bold "b"
  // and " c". An empty side adds no piece.
  return [...readLine(line.slice(0, found.index)), piece, ...readLine(line.slice(found.index + all.length))];
}

/** The texts of the platform are written in Markdown. What else it knows is read as it stands: HTML is never run. */
export function readMarkdown(text: string): Block[] {
  const blocks: Block[] = [];
  for (const paragraph of text.replaceAll('\r', '').split(/\n\s*\n/)) {
    let lines: string[] = [];
    // Turns the lines gathered so far into one text block, or does nothing when there are none. It
    // runs before each heading or item, so that blocks keep the order of the text.
    const end = () => {
      if (lines.length > 0) blocks.push({ kind: 'text', pieces: readLine(lines.join(' ')) });
      lines = [];
    };
    for (const line of paragraph.split('\n')) {
      const [, , title] = /^\s*(#{1,6})\s+(.*)$/.exec(line) ?? [];
      const [, mark, item] = /^\s*([-*+]|\d+\.)\s+(.*)$/.exec(line) ?? [];
      // Compared with undefined because a matched title or item may be an empty string, which
      // still makes a block.
      if (title === undefined && item === undefined) {
        if (line.trim()) lines.push(line.trim());
        continue;
      }
      end();
      if (title !== undefined) blocks.push({ kind: 'heading', pieces: readLine(title) });
      else blocks.push({ kind: 'item', mark: mark?.endsWith('.') ? mark : '•', pieces: readLine(item ?? '') });
    }
    end();
  }
  return blocks;
}
