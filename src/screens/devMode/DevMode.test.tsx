/*
 * Follows the country in the store while the switch is flipped, then without the screen, then on a
 * fresh one. The steps build on each other through what the switch leaves in storage.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../backend/forTests';
import { AuthServices } from '../../api';
import { storage } from '../../platform/storage';
import { store, storeReady } from '../../store';
import { DevMode } from './DevMode';

const backend = backendForTests();
const canada = { ip_address: '203.0.113.9', country_code: 'CA', country: 'Canada', city: 'Toronto' };
const country = () => store.getState().account.infoLocation?.country_code;

test('the country is replaced as long as the switch is on, and comes back with the next start', async () => {
  await storeReady;
  // With status 200 this fault is an ordinary answer, repeated for the several lookups below.
  backend.world.faults.add({ path: 'outside/ip', kind: 'refuse', status: 200, body: canada, times: 9 });
  await render(<DevMode />);
  // Ends with the switch on, so that the value is still stored for the steps below.
  for (const isOn of [true, false, true]) {
    await fireEvent(screen.getByLabelText('IP US'), 'valueChange', isOn);
    await waitFor(() => expect(country()).toBe(isOn ? 'US' : 'CA'));
  }
  await screen.unmount();
  await AuthServices.getInfoLocation();
  // Only the country is replaced; the city stays as answered.
  expect(store.getState().account.infoLocation).toMatchObject({ country_code: 'US', country: 'US', city: 'Toronto' });
  const { getItem } = storage;
  // The one slow read makes the switch appear before its stored value is known.
  jest.spyOn(storage, 'getItem').mockImplementationOnce(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return getItem(key);
  });
  await render(<DevMode />);
  await waitFor(() => expect(screen.getByLabelText('IP US').props.value).toBe(true));
});
