import app from '../../app.json';
import { VERSION_APP } from '../tables';
import { name } from './name';

test('a phone finds the application under the name that it asks for, and names its version as the stores do', () => {
  expect([name, VERSION_APP]).toEqual([app.expo.name, app.expo.version]);
});
