import type { ColorFilter, Scene, SceneLayer } from './types';

type Item = { nm?: string; ty?: unknown; it?: Item[]; shapes?: Item[]; c?: unknown; g?: unknown };

/** "#RGB", "#RRGGBB" or "#RRGGBBAA" as fractions from 0 to 1. */
function fractions(color: string) {
  const digits = color.slice(1);
  const full = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits;
  return [0, 2, 4, 6].map((at) => (at < full.length ? Number.parseInt(full.slice(at, at + 2), 16) / 255 : 1));
}

function paint(item: Item, way: string[], color: number[]): Item {
  const [name, ...rest] = way;
  if (name !== undefined && item.nm !== name) return item;
  const inside = (items?: Item[]) => items?.map((one) => paint(one, rest, color));
  const plain = item.ty === 'fl' || item.ty === 'st';
  return {
    ...item,
    ...(item.shapes && { shapes: inside(item.shapes) }),
    ...(item.it && { it: inside(item.it) }),
    ...(plain && rest.length === 0 && { c: { a: 0, k: color } }),
  };
}

/** The scene with every fill and stroke below the named layers in another colour; the given scene stays as it is. */
export function tinted(scene: Scene, filters: ColorFilter[] = []): Scene {
  let layers = scene.layers;
  for (const { keypath, color } of filters) {
    if (!/^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(color)) continue;
    const rgba = fractions(color);
    layers = layers.map((layer) => paint(layer, keypath.split('.'), rgba) as SceneLayer);
  }
  return layers === scene.layers ? scene : { ...scene, layers };
}
