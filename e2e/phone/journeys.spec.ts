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
  expect((await callAs(person, server, 'bookmark/listVocabulary', {})).items).toHaveLength(1);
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
