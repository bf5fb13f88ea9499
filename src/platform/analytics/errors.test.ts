import { reportErrors } from './errors';

/** The phone's own handler, and a vendor's package that takes its place before it and hands on to it. */
function phone() {
  const told: string[] = [];
  ErrorUtils.setGlobalHandler((error) => told.push(`phone: ${error.message}`));
  const startVendor = () => {
    const own = ErrorUtils.getGlobalHandler();
    told.push('vendor starts');
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      told.push(`vendor: ${error.message}`);
      own(error, isFatal);
    });
  };
  const breakDown = (message: string) => ErrorUtils.getGlobalHandler()(new Error(message), true);
  return { told, startVendor, breakDown };
}

const own = ErrorUtils.getGlobalHandler();
afterEach(() => ErrorUtils.setGlobalHandler(own));

test('an error of the start is reported too, and the package starts once', () => {
  const { told, startVendor, breakDown } = phone();
  const start = reportErrors(startVendor);
  expect(told).toEqual([]);
  breakDown('early');
  start();
  breakDown('late');
  expect(told).toEqual(['vendor starts', 'vendor: early', 'phone: early', 'vendor: late', 'phone: late']);
});

test('a package that does not start keeps no error from the phone', () => {
  const { told, breakDown } = phone();
  reportErrors(() => {
    throw new Error('no such module');
  });
  breakDown('early');
  expect(told).toEqual(['phone: early']);
});
