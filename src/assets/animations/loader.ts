import type { Scene } from '../../platform/scenePlayer/types';
import logo from './logo.json';

const still = (k: number | number[]) => ({ a: 0, k });
const middle = { a: still([0, 0, 0]), p: still([540, 540, 0]) };
const circle = { ty: 'el', d: 1, s: still([1080, 1080]), p: still([0, 0]) };
const atRest = { ty: 'tr', a: still([0, 0]), p: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };
const layer = { ddd: 0, sr: 1, ao: 0, ip: 0, op: 2548, st: 0, bm: 0 };
const eased = { i: { x: [0.667], y: [1] }, o: { x: [0.333], y: [0] } };

/** The page loader: the logo on a white disc, and a ring of the given colour that grows around it and fades. */
export const loader = (ring: number[]): Scene => ({
  v: '5.7.12',
  fr: 29.97,
  ip: 0,
  op: 30,
  w: 1080,
  h: 1080,
  nm: 'Loading Vers 4 1080x1080',
  ddd: 0,
  assets: [{ id: 'image_0', w: 1043, h: 1042, u: '', p: logo.image, e: 1 }],
  layers: [
    {
      ...layer,
      ind: 1,
      ty: 2,
      nm: 'Logo',
      refId: 'image_0',
      ks: { ...middle, a: still([521.5, 521, 0]), s: still([85, 85, 100]), r: still(0), o: still(100) },
    },
    {
      ...layer,
      ind: 2,
      ty: 4,
      nm: 'Shape Layer 3',
      ks: {
        ...middle,
        s: still([95, 95, 100]),
        r: still(-100),
        o: {
          a: 1,
          k: [
            { ...eased, t: 0, s: [100] },
            { ...eased, t: 22, s: [0] },
            { t: 29, s: [100] },
          ],
        },
      },
      shapes: [
        {
          ty: 'gr',
          it: [circle, { ty: 'st', c: still(ring), o: still(100), w: still(40), lc: 1, lj: 1, ml: 4 }, atRest],
        },
        {
          ty: 'tm',
          s: still(0),
          e: {
            a: 1,
            k: [
              { ...eased, t: 0, s: [0] },
              { t: 22, s: [100] },
            ],
          },
          o: {
            a: 1,
            k: [
              { ...eased, t: 0, s: [0] },
              { t: 22, s: [360] },
            ],
          },
          m: 1,
        },
      ],
    },
    {
      ...layer,
      ind: 3,
      ty: 4,
      nm: 'Shape Layer 1',
      ks: { ...middle, s: still([90, 90, 100]), r: still(0), o: still(100) },
      shapes: [{ ty: 'gr', it: [circle, { ty: 'fl', c: still([1, 1, 1, 1]), o: still(100), r: 1 }, atRest] }],
    },
  ],
  markers: [],
});
