import app from '../../app.json';
import { name } from './name';

test('a phone finds the application under the name that it asks for', () => {
  expect(name).toBe(app.expo.name);
});
