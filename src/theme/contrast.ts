const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

/** How bright a colour is to the eye, from 0 to 1. */
const brightness = (rgb: number[]) => {
  const [red = 0, green = 0, blue = 0] = rgb.map((value) => {
    const share = value / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/** From 1 (the same) to 21 (black on white). */
export function contrastOf(color: string, ground: string): number {
  const [dark = 0, light = 0] = [color, ground].map((one) => brightness(channels(one))).sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const known = new Map<string, string>();

/**
 * The colour, or a darker shade of it where it could hardly be read on a light ground: 4.5 for small text, 3 for edges.
 * Also the ground on which white can be read.
 */
export function readable(color: string, ground = '#FFFFFF', least = 4.5): string {
  const asked = `${color} ${ground} ${least}`;
  // Every row of a list asks for the same few.
  const found = known.get(asked) ?? darken(color, ground, least);
  known.set(asked, found);
  return found;
}

function darken(color: string, ground: string, least: number): string {
  let shade = color.slice(0, 7);
  for (let part = 1; part > 0 && contrastOf(shade, ground) < least; part -= 0.02) {
    const rgb = channels(color).map((value) => Math.round(value * part));
    shade = `#${rgb.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
  }
  return shade === color.slice(0, 7) ? color : shade;
}
