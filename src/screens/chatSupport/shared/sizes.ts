import { useDimensions } from '../../../theme';

/** Under messages, cards and reactions. */
export const SPACING_MESSAGES = 8;
export const AvatarMessageSize = 36;
/** Makes avatars round. */
export const avatarConner = 100;
/** Beside a bubble, for the avatar and the margins. */
const beside = 90;

/** Pictures and cards don't grow with a browser's window for ever. */
const widest = 520;
export const useChatWidth = () => Math.min(useDimensions().width, widest);
/** The width of bubbles, rows of files and the lottery card. */
export const useFileWrapSize = () => useChatWidth() - beside;
