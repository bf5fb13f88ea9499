import type { ScreenTable } from '../../components/screen';

export const routes: ScreenTable = {};
