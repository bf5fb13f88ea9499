/*
 * Checks two functions that turn free text into something usable: orderedAmount gives dollars with
 * two decimals, siteAddress a web address or undefined.
 */
import { orderedAmount } from './confirm/orderedAmount';
import { siteAddress } from './originator/siteAddress';

// 100.455 is the delicate row: a binary number can lie just below the half, and plain rounding
// could then give 100.45.
test.each([
  ['100.456', 100.46],
  ['100.455', 100.46],
  ['100.454', 100.45],
  ['60.12', 60.12],
])('%s dollars are ordered as %d', (typed, ordered) => {
  expect(orderedAmount(typed)).toBe(ordered);
});

// In kestrel.example:8080 the digit after the colon marks a port, so the part before it isn't
// taken for a scheme.
test.each([
  ['kestrel.example/loans', 'https://kestrel.example/loans'],
  ['kestrel.example:8080', 'https://kestrel.example:8080'],
  ['HTTP://kestrel.example', 'HTTP://kestrel.example'],
  [' javascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['file:///etc/passwd', undefined],
  ['', undefined],
])('the link %j opens %j', (given, opened) => {
  expect(siteAddress(given)).toBe(opened);
});
