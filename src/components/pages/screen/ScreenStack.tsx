import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, createContext, use } from 'react';
import { NavigationEnumTypes as Route, type RouteKey } from '../../../tables';
import type { AnyScreen } from '.';
import { containerNavigationOptions, type Transition, transitions } from './transitions';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

/** What all stacks have in common. The top of the screen tree says it. */
export const StackRules = createContext<
  Pick<ComponentProps<typeof Stack.Navigator>, 'screenLayout' | 'UNSTABLE_router'>
>({});

/** A route, its screen, and how that comes in where the platform's own way won't do. */
export type StackEntry = [route: RouteKey, screen: AnyScreen, transition?: Transition];

interface ScreenStackProps {
  screens: StackEntry[];
  /** The screen to begin with, when the route that holds the stack names none: the first one otherwise. */
  initial?: RouteKey;
}

/** Screens over each other: those of the whole application, or an area's own under one of its routes. */
export function ScreenStack({ screens, initial }: ScreenStackProps) {
  return (
    <Stack.Navigator
      {...use(StackRules)}
      initialRouteName={initial && Route[initial]}
      screenOptions={containerNavigationOptions}
    >
      {screens.map(([route, screen, transition]) => (
        <Stack.Screen
          key={route}
          name={Route[route]}
          component={screen}
          options={transition && transitions[transition]}
        />
      ))}
    </Stack.Navigator>
  );
}
