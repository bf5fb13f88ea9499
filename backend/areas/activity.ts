import type { Area } from '../api.ts';

/** What customers look at and do. */
export const activity: Area = (api, world) => {
  api.open.post('api/auth/user-activity', ({ body }) => {
    world.keep<unknown[]>('activities', () => []).push(body);
    return true;
  });
};
