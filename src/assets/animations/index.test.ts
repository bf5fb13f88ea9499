import type { Scene } from '../../platform/scenePlayer/types';
import { Animations } from '.';
import { LoadingAnimationDark } from './LoadingAnimationDark';
import { LoadingAnimationLight } from './LoadingAnimationLight';

const keys = `scanQR loadingColumn tada blogItemBig blogItem emptySearch starting reminderStar giftBox wallet receipt
  payment_process unVerifyEmail spring menuPet petDogHappy petBirds petDogAstronaut giftMenu giftBoxBlue giftBoxCold
  giftBoxGreen giftBoxPink giftBoxPurple giftBoxRed giftBoxSpring giftBoxCongrats home paymentDone identityCheck`.split(
  /\s+/,
);
const scenes: Record<string, Scene> = { ...Animations, LoadingAnimationDark, LoadingAnimationLight };

/** What players stumble over: numbers that are none, keys out of order, layers that point nowhere. */
function faultsOf(scene: Scene) {
  const faults: string[] = [];
  const look = (value: unknown, way: string) => {
    if (typeof value === 'number' && !Number.isFinite(value)) faults.push(`${way}: ${value}`);
    if (value === null) faults.push(`${way}: null`);
    if (typeof value !== 'object' || value === null) return;
    const { a, k, ty, it } = value as { a?: unknown; k?: unknown; ty?: unknown; it?: { ty: string }[] };
    if (a === 1) {
      const times = (k as { t: number }[]).map(({ t }) => t);
      if (times.length < 2 || times.some((time, index) => index && time <= times[index - 1]!)) {
        faults.push(`${way}: keys at ${times}`);
      }
    }
    if (ty === 'gr' && it?.at(-1)?.ty !== 'tr') faults.push(`${way}: a group without its pose`);
    for (const [key, inner] of Object.entries(value)) look(inner, `${way}.${key}`);
  };
  look(scene.layers, 'layers');
  const numbers = scene.layers.map((layer) => layer.ind);
  if (new Set(numbers).size < numbers.length) faults.push('two layers with one number');
  scene.layers.forEach((layer, index) => {
    if (layer.parent !== undefined && !numbers.includes(layer.parent)) faults.push(`${layer.nm}: no parent`);
    if (layer.tt && !scene.layers[index - 1]?.td) faults.push(`${layer.nm}: no matte above`);
    if (layer.op <= layer.ip) faults.push(`${layer.nm}: never shown`);
  });
  return faults;
}

it('has every key, and a scene that players can read behind each', () => {
  expect(Object.keys(Animations)).toEqual(keys);
  const faulty = Object.entries(scenes).map(([key, scene]) => [key, faultsOf(scene)] as const);
  expect(faulty.filter(([, faults]) => faults.length)).toEqual([]);
});

const columns = [1, 2, 3, 4, 5].map((bar) => `シェイプレイヤー ${bar}`);
const loader = ['Logo', 'Shape Layer 3', 'Shape Layer 1'];

it.each([
  ['LoadingAnimationDark', 1001, 1080, 1080, loader],
  ['LoadingAnimationLight', 1001, 1080, 1080, loader],
  ['blogItemBig', 1333, 156, 150, ['Cover Picture 2', 'Hightlight', 'Cover Picture']],
  ['home', 3000, 100, 100, ['location', 'home']],
  ['loadingColumn', 1200, 48, 48, columns.toReversed()],
])('%s keeps its length, its size and the names of its layers', (key, length, width, height, names) => {
  const scene = scenes[key]!;
  expect(Math.round(((scene.op - scene.ip) / scene.fr) * 1000)).toBe(length);
  expect([scene.w, scene.h]).toEqual([width, height]);
  expect(scene.layers.map(({ nm }) => nm)).toEqual(names);
});
