/*
 * Wraps the logo and passes it black as its `fill`, along with the caller's settings.
 */
import type { Drawing } from '../drawing';
import Logo from './imgLogo';

/**
 * The settings are spread after `fill`, so a `fill` from the caller replaces the black, even one
 * that is explicitly undefined.
 */
const LogoBlack: Drawing = (settings) => <Logo fill="#000000" {...settings} />;
export default LogoBlack;
