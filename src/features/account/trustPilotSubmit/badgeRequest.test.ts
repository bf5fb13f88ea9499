/*
 * Checks the shape of a badge's request without drawing the sheet.
 */
import { badgeRequest } from '.';

test('a proof names the shop of a review, carries its picture, and more fields come first', () => {
  // Size, type and uri must not turn up in the request, which toEqual would notice.
  const file = { name: '1.png', base64: 'AA==', size: 1, type: 'image/png', uri: 'x' };
  expect(badgeRequest({ type: 'warming_up_review_app', proof: 'abc', source: 'badge', file })).toEqual({
    BadgeType: 'warming_up_review_app',
    Proof: 'ios_abc',
    ApplyNumber: 1,
    Source: 'badge',
    Attachment: { FileName: '1.png', Base64Data: 'AA==' },
  });
  // toMatchObject compares just the named fields, here the unprefixed proof and the replaced
  // number.
  expect(badgeRequest({ type: 'other', proof: 'abc', more: { ApplyNumber: 2 } })).toMatchObject({
    Proof: 'abc',
    ApplyNumber: 2,
  });
});
