export const length = 6;

/** The text of each box; an empty one holds nothing. */
export type Boxes = readonly string[];
export const empty: Boxes = Array.from({ length }, () => '');

export const codeOf = (boxes: Boxes) => boxes.join('');

const replaced = (boxes: Boxes, at: number, text: string): Boxes => boxes.map((box, one) => (one === at ? text : box));
const placed = (boxes: Boxes, from: number, text: string): Boxes =>
  boxes.map((box, at) => (at < from ? box : (text[at - from] ?? box)));

interface Change {
  boxes: Boxes;
  /** The box that gets the focus. */
  focus: number;
}

/** What a box's new text makes of the code. A text that grew by a whole code was pasted or filled in by the system. */
export function typeInto(boxes: Boxes, at: number, text: string): Change {
  if (!/^\d+$/.test(text)) return { boxes: replaced(boxes, at, ''), focus: Math.max(at - 1, 0) };
  const added = text.length - (boxes[at]?.length ?? 0);
  if (added === length) return { boxes: [...text.slice(-length)], focus: length - 1 };
  return { boxes: placed(boxes, at, text), focus: Math.min(at + text.length, length - 1) };
}

/** Deleting in an empty box takes the digit before it. */
export const deleteBefore = (boxes: Boxes, at: number): Change => ({
  boxes: replaced(boxes, at - 1, ''),
  focus: at - 1,
});
