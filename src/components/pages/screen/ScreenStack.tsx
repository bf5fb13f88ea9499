import { type ComponentProps, createContext, use } from 'react';
import { type NavigationEnumTypes, type RouteKey, routeName } from '../../../tables';
import type { AnyScreen, ScreenTable } from '.';
import { createStackNavigator } from './stackNavigator';
import { containerNavigationOptions, transitions } from './transitions';

const Stack = createStackNavigator<Record<string, object | undefined>>();

/** What all stacks have in common. The top of the screen tree says it. */
export const StackRules = createContext<
  Pick<ComponentProps<typeof Stack.Navigator>, 'screenLayout' | 'UNSTABLE_router'>
>({});

interface ScreenStackProps {
  /** The first one is there at the start, when the route that holds the stack names none. */
  screens: ScreenTable;
}

/** Screens over each other: those of the whole application, or an area's own under one of its routes. */
export function ScreenStack({ screens }: ScreenStackProps) {
  const entries = Object.entries(screens) as [RouteKey, AnyScreen][];
  return (
    <Stack.Navigator {...use(StackRules)} screenOptions={containerNavigationOptions}>
      {entries.map(([route, screen]) => (
        <Stack.Screen
          key={route}
          name={routeName(route)}
          component={screen}
          options={screen.transition && transitions[screen.transition]}
        />
      ))}
    </Stack.Navigator>
  );
}

type Names = typeof NavigationEnumTypes;

interface GroupProps<Inside> {
  /** The screen inside to open; the first one otherwise. */
  route?: { params: { screen?: Names[keyof Inside & keyof Names]; params?: object } | undefined };
}

/** A navigator with the screens that it holds: it is given them as `screens`. Their routes are known like all others. */
export function holding<Inside extends ScreenTable>(Navigator: AnyScreen, screens: Inside) {
  const [first] = Object.values(screens) as AnyScreen[];
  const load = () => {
    Navigator.load?.();
    first?.load?.();
  };
  const Holding = (props: GroupProps<Inside>) => {
    // Its first screen arrives together with the navigator, and not after it.
    if (!props.route?.params?.screen) load();
    return <Navigator {...props} screens={screens} />;
  };
  return Object.assign(Holding, { transition: Navigator.transition, inside: screens, load });
}

/** An area's own stack, under one route: `CRYPTO_SWAP_GROUP: stack({ CRYPTO_SWAP: late(...), ... })`. */
export const stack = <Inside extends ScreenTable>(screens: Inside) => holding(ScreenStack, screens);
