import type { ReactNode } from 'react';
import { loadTexts } from '../../../i18n';
import type { AnyScreen, BodyTable, ScreenTable } from '.';
import { arrival, useArrival } from './arrival';
import { Awaited, Coming, Drawn } from './place';
import type { Transition } from './transitions';

/** Gives a screen the way in which it comes in, where the platform's own won't do. */
export function comingIn<Screen extends AnyScreen>(Screen: Screen, transition?: Transition): Screen {
  const Drawn: AnyScreen = Screen;
  const Coming: AnyScreen = (props: object) => <Drawn {...props} />;
  return Object.assign(Coming, { transition }) as Screen;
}

/** Screens that must not be seen by others: no film is made while one of them is open, or anything inside of it. */
export function unfilmed<Screens extends ScreenTable>(screens: Screens): Screens {
  for (const screen of Object.values<AnyScreen>(screens)) screen.isUnfilmed = true;
  return screens;
}

/** A screen that is there shows by itself which of its parts are on their way. */
const nobody = () => undefined;

/**
 * A screen that is loaded when it is first opened: `late(() => import('./Payees'), 'Payees')`. Its route takes the
 * params that the screen's own props name.
 */
export function late<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  transition?: Transition,
): Module[Name] {
  // Whatever comes late draws with the texts that do.
  const module = arrival(async () => {
    const [found] = await Promise.all([load(), loadTexts()]);
    // A group of screens has its first one arrive as well.
    (found[name] as AnyScreen | undefined)?.load?.();
    return found;
  });
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while its table loads
  const Late = (props: object): ReactNode => {
    const Screen = useArrival(module)?.[name] as AnyScreen | undefined;
    if (!Screen) return <Coming />;
    return (
      <Awaited value={nobody}>
        <Screen {...props} />
        <Drawn />
      </Awaited>
    );
  };
  return Object.assign(Late, { transition, load: module.ask }) as Module[Name];
}

/** A screen whose tabs are filled by several areas: it is given what they hand out as `bodies`, the first tab's first. */
export function withBodies<Screen extends AnyScreen>(Screen: Screen, bodies: BodyTable) {
  const Drawn: AnyScreen = Screen;
  const [first] = Object.values(bodies);
  const load = () => {
    Screen.load?.();
    first?.load?.();
  };
  const WithBodies = (props: Omit<Parameters<Screen>[0], 'bodies'>) => <Drawn {...props} bodies={bodies} />;
  return Object.assign(WithBodies, { transition: Screen.transition, isUnfilmed: Screen.isUnfilmed, load });
}
