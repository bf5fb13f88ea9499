const turn = 360;
const radians = Math.PI / 180;

/** Where an angle, clockwise from the top, meets a circle. */
export const pointAt = (center: number, radius: number, angle: number) => ({
  x: center + radius * Math.sin(angle * radians),
  y: center - radius * Math.cos(angle * radians),
});

const gap = 0.01 / radians;
/** Of the size: the button covers it, with a white ring around. */
const hubShare = 0.12;

/** The outline of one of so many slices of a ring, with a hair of room beside it. */
export function outlineOf(index: number, count: number, size: number): string {
  const [center, outer] = [size / 2, size / 2];
  const hub = Math.max(size * hubShare, 33);
  const slice = turn / count;
  const [from, to] = [index * slice + gap / 2, (index + 1) * slice - gap / 2];
  const isLarge = Number(to - from > 180);
  const at = (radius: number, angle: number) => {
    const { x, y } = pointAt(center, radius, angle);
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  };
  return `M${at(outer, from)}A${outer} ${outer} 0 ${isLarge} 1 ${at(outer, to)}L${at(hub, to)}A${hub} ${hub} 0 ${isLarge} 0 ${at(hub, from)}Z`;
}

/** How far the wheel turns until a slice stands under the pointer. At 0 it is the middle of the first one. */
export const targetOf = (index: number, count: number) => turn - index * (turn / count) + 10 * turn;

/** Dark enough for white letters, and each hue well apart from its neighbours'. */
export function randomColors(count: number, chance = Math.random): string[] {
  const start = chance() * turn;
  return Array.from({ length: count }, (_, index) => {
    const hue = Math.round(start + (index * turn) / count + (index % 2) * 18) % turn;
    return `hsl(${hue}, ${Math.round(58 + chance() * 18)}%, ${Math.round(25 + chance() * 8)}%)`;
  });
}

/** Another order, each as likely as any other. */
export function shuffle<Item>(items: readonly Item[], chance = Math.random): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last -= 1) {
    const other = Math.floor(chance() * (last + 1));
    [mixed[last], mixed[other]] = [mixed[other] as Item, mixed[last] as Item];
  }
  return mixed;
}

/** A label in as few lines as its slice has room for, and how large its letters can be. */
export function fitLabel(text: string, room: number): { lines: string[]; size: number } {
  const widest = 0.6;
  const words = text.split(/\s+/).filter(Boolean);
  let best = { lines: [text], size: 0 };
  for (let count = 1; count <= Math.min(3, words.length || 1); count += 1) {
    const lines: string[] = [];
    const ideal = Math.ceil(text.length / count);
    for (const word of words) {
      const line = lines.at(-1);
      const isOpen = line !== undefined && (lines.length === count || line.length + word.length < ideal + 2);
      if (isOpen) lines[lines.length - 1] = `${line} ${word}`;
      else lines.push(word);
    }
    const longest = Math.max(...lines.map((line) => line.length), 1);
    const size = Math.min(18 - 3 * (lines.length - 1), room / (longest * widest));
    if (size > best.size + 1) best = { lines, size };
  }
  return { lines: best.lines, size: Math.max(7, Math.floor(best.size)) };
}
