import assert from 'node:assert/strict';
import { tokensOf } from '../backend/areas/nftReward/book.ts';
import { journey } from './harness.ts';
import { until } from './steps.ts';

journey('an NFT is claimed in its second colour, and another one sent to a saved wallet', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { world } = backend;
  await signIn('collector@example.com');
  const collector = world.customerByEmail('collector@example.com');
  assert(collector);
  await press('Account');
  await press(/^NFT/);
  await press(/^Your first deposit/);
  await page.getByRole('radio', { name: 'Rose edition' }).click();
  const video = page.locator('video').filter({ visible: true }).last();
  await until(
    way,
    () => video.evaluate((element: HTMLVideoElement) => element.src.endsWith('rose') && element.currentTime > 0),
    () => 'The video of the chosen colour should play.',
  );
  await press('Get your NFT');
  await see('Successfully');
  await page.getByRole('tab', { name: /Your NFT Reward/ }).click();
  await press(/^Diamond Membership/);
  await press('Transfer');
  await fill('Wallet address', '0x12');
  await page.getByRole('dialog').getByRole('button', { name: 'Transfer' }).click();
  await see('Address is invalid');
  await press('Withdrawal Addresses');
  await page.getByText('My wallet').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Transfer' }).click();
  await see(/^You’ve successfully transfer your NFT/);
  assert.deepEqual(
    tokensOf(world, collector).map(({ color, status }) => [color, status]),
    [
      ['gold', 'transferring'],
      ['rose', 'minting'],
    ],
  );
});
