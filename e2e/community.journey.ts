import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { cardPicture } from '../backend/areas/cardPicture.ts';
import { bookOf } from '../backend/areas/community/book.ts';
import { type Journey, journey } from './harness.ts';
import { layerGone, until } from './steps.ts';

const ada = 1001;
const text = 'Your text';

async function openForum({ press, see }: Journey) {
  await press('Communicate');
  await press(/^Community/);
  await see('All threads');
}
const threadOf = ({ backend }: Journey, title: string) =>
  [...bookOf(backend.world).threads.values()].find((thread) => thread.title.startsWith(title));

journey('a thread is read to its last comment, answered, reacted to and saved', async (way) => {
  const { page, signIn, press, see, fill } = way;
  await signIn();
  await openForum(way);
  await press(/^Saved threads/);
  await see('My plan for beginners');
  await press(/^Back$/);
  await press(/^Savings goals/);
  await press(/How do you keep yourselves/);
  await see('45 comments');
  await press('Load more...');
  await press('Load more...');
  await see('I put it where I can’t reach it within a minute. Most wishes are over by then.');
  assert.equal(await page.getByText('Load more...').count(), 0);
  assert.equal(await page.getByRole('button', { name: 'Reply', exact: true }).count(), 45);

  await press(/^Reply$/);
  await see(/’s comment|'s comment/);
  await page.getByRole('textbox', { name: text }).fill('A minute? I need an hour!');
  await press(/^Comment$/);
  await see('46 comments');
  const own = page.getByRole('listitem').filter({ hasText: 'A minute? I need an hour!' }).last();
  await own.getByText('I put it where I can’t reach it').waitFor();

  await own.getByRole('button', { name: 'Add a reaction' }).click();
  await fill(/search/i, 'tada');
  await press('party popper');
  const pill = own.getByRole('button', { name: 'React with party popper, 1', pressed: true });
  await pill.click({ delay: 500 });
  await page.getByRole('dialog', { name: 'Reactions' }).getByText('ada', { exact: true }).waitFor();
  await page.keyboard.press('Escape');
  await layerGone(way);
  await pill.click();
  await pill.waitFor({ state: 'detached' });

  await press('Actions');
  await press('Add to saved threads');
  await see('Saved');
  await press(/^Back$/);
  await press(/^Back$/);
  await page.getByRole('button', { name: /^Saved threads\s*3$/ }).click();
  await see('How do you keep yourselves');
});

journey(
  'what is left half written waits under Drafts, and a published thread keeps what nobody changes',
  async (way) => {
    const { page, signIn, press, see, fill, backend } = way;
    await signIn();
    await openForum(way);
    const body = page.getByRole('textbox', { name: text });
    const write = async (words: string) => {
      await body.focus();
      await page.keyboard.type(words);
    };

    await press('Create thread');
    await fill('Create a title', 'Left by the cross');
    await write('Half a sentence');
    await press('Close');
    await see('Draft saved');

    await press('Create thread');
    await fill('Create a title', 'My balcony in numbers');
    await body.focus();
    await press('Large heading');
    await page.keyboard.type('What grows');
    await page.keyboard.press('Enter');
    await press('Numbered list');
    await page.keyboard.type('Tomatoes');
    await page.keyboard.press('Enter');
    await page.keyboard.type('Basil');
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await page.keyboard.type('Read ');
    await press('Insert hyperlink');
    await fill('URL', 'https://balcony.example/plan');
    await fill('Text', 'my plan');
    await press(/^Insert$/);
    await layerGone(way);
    await page.keyboard.type(' first. ');
    const chooser = page.waitForEvent('filechooser');
    await press('Insert picture');
    await (await chooser).setFiles({ name: 'balcony.png', mimeType: 'image/png', buffer: cardPicture() });
    await body.getByRole('img', { name: 'Picture' }).waitFor();
    await press('Insert video');
    await fill('URL', 'https://www.youtube.com/feed/trending');
    await press(/^Insert$/);
    await see('Please enter youtube url');
    await fill('URL', 'https://youtu.be/balcony-1?si=x');
    await press(/^Insert$/);
    await body.locator('iframe').waitFor();
    await layerGone(way);
    await page.goBack();
    await see('Draft saved');

    await page.getByRole('button', { name: /^Drafts\s*3$/ }).click();
    await see('Left by the cross');
    await press(/My balcony in numbers/);
    await press('Edit thread');
    await press('Add a topic');
    await press('Savings goals');
    await press('Save');
    await see('Do you want to publish your thread My balcony in numbers?');
    await press('Post');
    const isPublic = () => threadOf(way, 'My balcony')?.publishedAt !== undefined;
    await until(way, isPublic, () => 'The thread should be public.');
    const published = threadOf(way, 'My balcony')!;
    const before = JSON.parse(published.content);
    const kinds = JSON.stringify(before)
      .match(/"type":"[^"]+"/g)!
      .map((kind) => kind.slice(8, -1));
    for (const kind of ['heading-one', 'numbered-list', 'link', 'image', 'video']) assert(kinds.includes(kind), kind);

    const edit = async () => {
      await press('Actions');
      await press('Edit thread');
      await body.locator('iframe').waitFor();
    };
    await edit();
    await fill('Create a title', 'My balcony in pictures');
    await press('Save');
    await page.getByRole('heading', { name: 'My balcony in pictures' }).last().waitFor();
    assert.deepEqual(JSON.parse(published.content), before);

    await edit();
    await body.getByText('Basil').click();
    await page.keyboard.press('End');
    await page.keyboard.type(' and mint');
    await press('Save');
    const hasMint = () => published.content.includes('mint');
    await until(way, hasMint, () => published.content);
    assert.equal(published.title, 'My balcony in pictures');
    assert.equal(published.content, JSON.stringify(before).replace('Basil', 'Basil and mint'));
    assert.equal(backend.world.customer(ada)?.ID, published.authorID);
  },
);

journey('a word changes in a thread, and its quotes, codes and marks stay as they were', async (way) => {
  const { page, signIn, press } = way;
  await signIn('writer@example.com');
  await openForum(way);
  await press(/^My threads/);
  await press(/^.*My plan for beginners/);
  const thread = threadOf(way, 'My plan')!;
  const edit = async (word: string) => {
    await press('Actions');
    await press('Edit thread');
    await page.getByRole('textbox', { name: text }).getByText('What I look at').click();
    await page.keyboard.press('End');
    await page.keyboard.type(word);
    await press('Save');
    const isStored = () => new RegExp(`look at!*${word}"`).test(thread.content);
    await until(way, isStored, () => thread.content);
  };
  await edit('!');
  // A video has its whole address by now, and so has a picture.
  const before = thread.content;
  assert.match(before, /"quote".*"image".*"video"/);
  await edit(' now');
  assert.equal(thread.content, before.replace('look at!', 'look at! now'));
});

journey('what is pasted from another page becomes lines and addresses, and no host hears of it', async (way) => {
  const { page, signIn, press, fill, see } = way;
  await signIn();
  await openForum(way);
  await press('Create thread');
  await fill('Create a title', 'Copied from elsewhere');
  const body = page.getByRole('textbox', { name: text });
  await body.focus();
  await body.evaluate((field) => {
    const clipboardData = new DataTransfer();
    const rows = '<tr><th>Term</th><th>Rate</th></tr><tr><td><p>A year</p></td><td><b>5 %</b></td></tr>';
    const media = '<img src="https://spy.example/a.png"><iframe src="https://spy.example/sign-in"></iframe>';
    clipboardData.setData('text/html', `<table>${rows}</table><p>${media}</p><p>End</p>`);
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  });
  await press('Insert hyperlink');
  await fill('URL', 'rates.example:8443/all');
  await fill('Text', 'the list');
  await press(/^Insert$/);
  await layerGone(way);
  // A journey fails by whatever is asked of another host, also while the editor leaves.
  await press('Close');
  await see('Draft saved');
  const { content, plain } = threadOf(way, 'Copied')!;
  assert.match(plain, /^Term \| Rate\nA year {1,2}\| 5 %\n/);
  assert.match(content, /"type":"link","url":"rates.example:8443\/all"/);
});

journey('half a comment is still there when the page has been loaded anew', async (way) => {
  const { page, signIn, press, see } = way;
  await signIn();
  const begin = async () => {
    await openForum(way);
    await press(/^Savings goals/);
    await press(/How do you keep yourselves/);
    await press('Write a comment');
  };
  await begin();
  const body = page.getByRole('textbox', { name: text });
  await body.focus();
  await page.keyboard.type('Half a thou');
  // It is kept once its author pauses.
  await page.waitForTimeout(2000);
  await page.reload();
  await begin();
  await see('Half a thou');
});

journey('who writes in two tabs loses nothing, and is told where one was faster', async (way) => {
  const { page, backend, signIn, press, see, fill } = way;
  await signIn();
  const tab = await page.context().newPage();
  const pressThere = (name: string | RegExp) =>
    tab.getByRole('button', { name }).or(tab.getByRole('tab', { name })).filter({ visible: true }).last().click();
  const write = async (place: Page, words: string) => {
    await place.getByRole('textbox', { name: text }).last().press('End');
    await place.keyboard.type(words);
    // It is kept once its author pauses.
    await place.waitForTimeout(1000);
  };
  await tab.goto(backend.url);
  await pressThere('Communicate');
  await pressThere(/^Community/);
  await pressThere(/^Drafts/);

  await page.bringToFront();
  await openForum(way);
  await press('Create thread');
  await fill('Create a title', 'Only begun');
  await write(page, 'Half a thread');
  await pressThere(/^.*A year without a car/);
  await pressThere('Edit thread');
  await write(tab, ' The other tab.');
  await page.reload();
  await openForum(way);
  await press('Create thread');
  await see('Half a thread');
  await press('Close');
  await see('Draft saved');

  await press(/^Drafts/);
  await press(/^.*A year without a car/);
  await press('Edit thread');
  await write(page, ' This tab.');
  await press('Close');
  await see('Draft saved');
  await pressThere('Close');
  await tab.getByText('This draft was changed elsewhere meanwhile.').waitFor();
  const texts = () =>
    [...bookOf(backend.world).threads.values()]
      .filter(({ title }) => title.startsWith('A year'))
      .map(({ plain }) => plain);
  await until(
    way,
    () => texts().length === 2,
    () => 'Both texts should be there.',
  );
  assert.match(texts().join(), /This tab.*The other tab/);
});
