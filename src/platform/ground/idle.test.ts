import { behind } from '../../utils/behind';

it('lets what nobody waits for come after the drawing, in a browser that knows no idle time as well', () => {
  jest.useFakeTimers();
  require('./idle');
  const [wanted, unwanted] = [jest.fn(), jest.fn()];
  behind(wanted);
  behind(unwanted)();
  expect(wanted).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(wanted).toHaveBeenCalledTimes(1);
  expect(unwanted).not.toHaveBeenCalled();
});
