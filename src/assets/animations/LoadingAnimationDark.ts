import { loader } from './loader';

/** The page loader for dark screens. */
export const LoadingAnimationDark = loader([1, 1, 1, 1]);
