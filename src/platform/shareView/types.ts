import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Takes a picture of what a view shows, and hands it over to be sent. Rejects when nothing comes of it. */
export type ShareView = (view: RefObject<View | null>, name: string) => Promise<unknown>;
