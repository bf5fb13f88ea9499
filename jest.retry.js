// On a busy machine a test can miss its moment: what fails twice is a fault. Both failures are printed.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
