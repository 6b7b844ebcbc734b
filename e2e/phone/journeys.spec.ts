import { callAs, register, saveWords } from '../support/accounts';
import type { LocalServer } from '../support/local-server';
import { expect } from '../support/test';
import { test } from './phone';

const MEANINGS = { 猫: 'cat', 犬: 'dog', 雨: 'rain' };

/** Lets the plan go on with a story whose words are known here, whatever the library has for the day. */
const beginStory = (person: { token: string }, server: LocalServer) =>
  callAs(person, server, 'learning/recordReading', {
    articleId: 'bakery-cat',
    articleVersionId: 'bakery-cat-n5',
    seconds: 15,
    localDate: new Date().toISOString().slice(0, 10),
  });

test('a learner goes on with a story and looks up a word in it', async ({ phone, server }) => {
  const person = await register(server);
  await beginStory(person, server);
  phone.signIn(person);
  await phone.start();
  await phone.press(/^Continue reading, パン屋の白い猫/);
  expect(await phone.see('Look up 猫')).toBe('猫ねこ');
  await phone.press('Look up 猫');
  await phone.see('cat');
  await phone.press('Save');
  await phone.see('Saved');
});

test('a screen reader tells each word once, and which answers were right', async ({ phone, server }) => {
  const person = await register(server);
  await beginStory(person, server);
  phone.signIn(person);
  await phone.start();
  await phone.press(/^Continue reading, パン屋の白い猫/);
  await phone.press('Open study tools');
  await phone.press(/^Reading quiz/);
  for (const answer of ['Aパンを食べます', 'A猫が来ませんでしたから', 'A四時でしたから'])
    await phone.press(answer);
  await phone.press('Submit answers');
  await phone.see('Option A: パンを食べます, wrong');
  await phone.see('Option B: ドアの前に座ります, correct answer');
  phone.stop();

  await phone.start();
  await phone.press('Dictionary');
  await phone.press(/^Furigana converter/);
  await phone.press(/^A famous haiku/);
  await phone.see('Look up 蛙');
  const stops = phone.stops();
  const words = ['古池', 'や', '蛙', '飛び込む', '水', 'の', '音'];
  const first = stops.indexOf('Look up 古池');
  expect(stops.slice(first, first + 8)).toEqual([
    ...words.map((word) => `Look up ${word}`),
    'Tap a word to see its meaning.',
  ]);
});

test('a learner finds a word by its sound, and keeps it from its page', async ({ phone, server }) => {
  const person = await register(server);
  phone.signIn(person);
  await phone.start();
  await phone.press('Dictionary');
  await phone.press('Search the dictionary');
  await phone.type(/^Search/, 'taberu');
  await phone.press(/^Open 食べる/);
  await phone.see(/to live on \(e\.g\. a salary\)/);
  await phone.press('Save word');
  await phone.see('Remove from my words');
  phone.back();
  await phone.see('Open 食べる たべる');
  // The phone says so at once, and tells the server meanwhile.
  const savedWords = async () => (await callAs(person, server, 'bookmark/listVocabulary', {})).items;
  await expect.poll(savedWords).toHaveLength(1);
});

test('the day’s words are reviewed to the end', async ({ phone, server }) => {
  const person = await register(server);
  await saveWords(person, server, Object.keys(MEANINGS));
  await callAs(person, server, 'learning/review/updateSettings', { batchSize: 10, mode: 'choice' });
  phone.signIn(person);
  await phone.start();
  await phone.press(/Review 3 words/);
  for (const place of [1, 2, 3]) {
    await phone.see(`Word ${place} of 3`);
    const asked = await phone.see(/^[猫犬雨]$/);
    const [, meaning] = Object.entries(MEANINGS).find(([word]) => asked.includes(word)) ?? [];
    await phone.press(new RegExp(`^Option .: ${meaning}`));
    await phone.press(place < 3 ? 'Next' : 'See results');
  }
  await phone.see('First try: 3');
  await phone.press('Done');
  await phone.see(/Reviewed 3 words/);
});

test('without a network the app opens with what it knows, and goes on once the network is back', async ({
  phone,
  server,
}) => {
  const person = await register(server);
  await beginStory(person, server);
  phone.signIn(person);
  await phone.start();
  await phone.press('Articles');
  await phone.see(/^坂の上のお弁当/);
  phone.stop();

  phone.online = false;
  await phone.start();
  await phone.press(/^Continue reading, パン屋の白い猫/);
  await phone.see("This article can't be opened right now");
  phone.online = true;
  await phone.see('Look up 猫');

  phone.online = false;
  phone.back();
  await phone.press('Articles');
  await phone.press(/^坂の上のお弁当/);
  await phone.see("This article can't be opened right now");
  phone.online = true;
  await phone.press('Try again');
  await phone.see('Look up 弟');
});

test('who signs out without a network is signed out on the server once it is back', async ({
  phone,
  server,
}) => {
  const person = await register(server);
  phone.signIn(person);
  await phone.start();
  await phone.press('Me');
  phone.online = false;
  await phone.press('Sign out');
  await phone.see('Sign in or create an account');
  phone.stop();

  await phone.start();
  await callAs(person, server, 'user/getProfile', {});
  phone.online = true;
  await expect(() => expect(callAs(person, server, 'user/getProfile', {})).rejects.toThrow('401')).toPass();
});
