export { Drawer, type DrawerHandle } from './Drawer';
