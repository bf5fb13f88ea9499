export { TransferSwitch } from './TransferSwitch';
