import { loader } from './loader';

/** The page loader for light screens. */
export const LoadingAnimationLight = loader([0.1294, 0.3922, 0.8667, 1]);
