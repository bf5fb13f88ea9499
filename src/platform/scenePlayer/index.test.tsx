import { act, render } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';
import { AccessibilityInfo } from 'react-native';
import { ScenePlayer, type ScenePlayerProps } from '.';

const fill = (name: string) => ({ ty: 'gr', it: [{ ty: 'fl', nm: name, c: { a: 0, k: [0, 0, 0, 1] } }] });
const layer = (nm: string) => ({ nm, ty: 4, ip: 0, op: 120, shapes: [fill('paint')] });
const scene = { v: '5.7.12', fr: 60, ip: 0, op: 120, w: 200, h: 100, assets: [], layers: [layer('a'), layer('b')] };
const drawing = { ...scene, markers: [{ cm: 'still', tm: 30, dr: 0 }] };

function play(props: Partial<ScenePlayerProps>) {
  const view = render(<ScenePlayer source={scene} {...props} />);
  return { view, player: () => view.UNSAFE_getByType(LottieView).props };
}

it.each<[string, Partial<ScenePlayerProps>, object]>([
  ['runs and repeats at its own pace', {}, { autoPlay: true, loop: true, speed: 1 }],
  ['rests after one run, when it is no loader', { source: drawing }, { autoPlay: true, loop: false }],
  ['fits one run into the given time', { duration: 700 }, { autoPlay: true, speed: 2000 / 700 }],
  ['runs once at a given speed', { loop: false, speed: 1.5 }, { loop: false, speed: 1.5 }],
  ['waits when told to', { autoPlay: false }, { autoPlay: false }],
  ['stands still at a part of its length', { progress: 0.25 }, { autoPlay: false, progress: 0.25 }],
])('%s', (_, props, expected) => {
  expect(play(props).player()).toMatchObject(expected);
});

it('paints exactly the named layers and leaves the shared scene alone', () => {
  const { player } = play({ colorFilters: [{ keypath: 'b', color: '#FF000080' }] });
  const colors = player().source.layers.map((one: ReturnType<typeof layer>) => one.shapes[0]!.it[0]!.c.k);
  expect(colors).toEqual([
    [0, 0, 0, 1],
    [1, 0, 0, 128 / 255],
  ]);
  expect(scene.layers[1]!.shapes[0]!.it[0]!.c.k).toEqual([0, 0, 0, 1]);
});

it('tells its end once it has run to it, not when it was cut short', () => {
  const onEnd = jest.fn();
  const { player } = play({ loop: false, onEnd });
  player().onAnimationFinish(true);
  expect(onEnd).not.toHaveBeenCalled();
  player().onAnimationFinish(false);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('where less motion is wanted, drawings stand still, loaders slow down, and an end is told at once', async () => {
  const onEnd = jest.fn();
  const shown = [play({ source: drawing }), play({}), play({ source: drawing, loop: false, onEnd })];
  const calls = jest.mocked(AccessibilityInfo.addEventListener).mock.calls as unknown as [
    string,
    (on: boolean) => void,
  ][];
  const learn = (on: boolean) => act(async () => new Map(calls).get('reduceMotionChanged')?.(on));
  await learn(true);
  expect(shown[0]!.player()).toMatchObject({ autoPlay: false, progress: 0.25 });
  expect(shown[1]!.player()).toMatchObject({ autoPlay: true, speed: 0.5 });
  expect(onEnd).toHaveBeenCalledTimes(1);
  await learn(false);
});
