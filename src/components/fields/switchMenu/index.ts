export { SwitchMenu, type SwitchMenuEntry } from './SwitchMenu';
