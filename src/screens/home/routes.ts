import { late } from '../../components/pages/screen';

export const routes = {
  HOME: late(async () => {
    const home = await import('./Home');
    home.fetchGround();
    return home;
  }, 'Home'),
};
