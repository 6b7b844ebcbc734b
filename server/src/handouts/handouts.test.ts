import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, describe, expect, it, test } from 'vitest';
import { readExampleSentences } from '../content/example-sentences';
import { loadContent } from '../content/load-content';
import { openDatabase } from '../database/open-database';
import { loadDictionary } from '../dictionary/dictionary';
import { readWordPictures } from '../media/word-pictures';
import { openTestDatabase } from '../testing/open-test-database';
import { startTestServer, type TestServer } from '../testing/start-test-server';
import { buildTopics, type Topic } from '../topics/topics';
import { composeHandout, type HandoutOptions } from './compose-handout';
import { drawHandout } from './draw-handout';
import { createHandouts } from './handouts';

const pictures = await readWordPictures();
let weather: Topic;
beforeAll(async () => {
  const content = await loadContent();
  const library = { dictionary: await loadDictionary(), sentences: readExampleSentences(content) };
  const topic = (await buildTopics(content, library)).find(({ source }) => source.slug === 'weather');
  if (!topic) throw new Error('The topic of the weather is missing');
  weather = topic;
});

const compose = (options: Partial<HandoutOptions> = {}) => {
  const all = { languages: ['ko', 'fr'], band: 'all', words: [], version: 'bilingual', paper: 'a4' } as const;
  const included = { pictures: true, exercises: true, answerKey: true };
  const handout = composeHandout(weather, { ...all, ...included, ...options }, pictures);
  if (!handout) throw new Error('There is no handout');
  return handout;
};

const wordsOf = ({ groups }: ReturnType<typeof compose>) =>
  groups.flatMap(({ words }) => words.map(({ text }) => text.map((piece) => piece.text).join('')));

describe('a handout', () => {
  it('tells every word and sentence in both languages', () => {
    const { groups, patterns, dialogue } = compose();
    const told = [
      ...groups.flatMap(({ words }) => words.map(({ meanings }) => meanings)),
      ...patterns.flatMap(({ meanings, examples }) => [
        meanings,
        ...examples.map((example) => example.translations),
      ]),
      ...(dialogue?.lines ?? []).map(({ translations }) => translations),
    ];
    expect(told.length).toBeGreaterThan(80);
    expect(new Set(told.map((texts) => texts.map(({ language }) => language).join()))).toEqual(
      new Set(['ko,fr']),
    );
  });

  it('gives students no reading and no translation but the meanings that they are to match', () => {
    const { exercises, ...sheet } = compose({ version: 'student' });
    expect(JSON.stringify(sheet)).not.toMatch(/"reading"|"language":"fr"/);
    expect(exercises?.matching.meanings[0]).toHaveLength(2);
    const { matching, fillBlanks } = exercises ?? {};
    expect(JSON.stringify([matching?.words, fillBlanks])).not.toMatch(/"reading"|"language"/);
  });

  it.each([
    [{ words: ['雪', '雨', '寿司'], band: 'n1' }, ['雨', '雪']],
    [{ words: [], band: 'n2' }, ['霧', '嵐']],
  ] as const)('of %j holds those words alone', (options, texts) => {
    expect(wordsOf(compose(options))).toEqual(expect.arrayContaining([...texts]));
    expect(wordsOf(compose(options)).every((text) => weather.words.some((word) => word.text === text))).toBe(
      true,
    );
  });

  it('is nothing where the topic has none of the words', () => {
    const options = {
      languages: [],
      band: 'all',
      words: ['寿司'],
      version: 'bilingual',
      paper: 'a4',
    } as const;
    const included = { pictures: true, exercises: true, answerKey: true };
    expect(composeHandout(weather, { ...options, ...included }, pictures)).toBeNull();
  });

  it('has its answers on a page of their own, the last, and pictures only where they are wanted', async () => {
    const draw = async (options: Partial<HandoutOptions>) => {
      const pdf = Buffer.from(await drawHandout(compose({ words: ['雨', '雪'], ...options }))).toString(
        'latin1',
      );
      return {
        pages: pdf.match(/\/Type \/Page\b/g)?.length ?? 0,
        pictures: pdf.match(/\/Subtype \/Image/g)?.length ?? 0,
        size: /\/MediaBox \[([^\]]+)/.exec(pdf)?.[1],
      };
    };
    const whole = await draw({});
    expect(whole).toMatchObject({ pictures: 2, size: '0 0 595.28 841.89' });
    expect((await draw({ answerKey: false })).pages).toBe(whole.pages - 1);
    expect(await draw({ pictures: false, paper: 'letter' })).toMatchObject({
      pictures: 0,
      size: '0 0 612 792',
    });
  });
});

test('what the end of the server cut off does not count', async () => {
  const { database, close } = await openTestDatabase();
  const day = new Date().toISOString().slice(0, 10);
  const cutOff = Array.from({ length: 30 }, () => ({ id: randomUUID(), userId: 'aki', day, pdf: null }));
  await database.insertInto('handout').values(cutOff).execute();
  const handouts = await createHandouts(database);
  expect(await handouts.make('aki', compose({ words: ['雨'] }))).toMatchObject({ remainingToday: 29 });
  await handouts.close();
  await close();
});

describe('the server', () => {
  let server: TestServer;
  beforeAll(async () => {
    server = await startTestServer();
  });
  afterAll(() => server.stop());
  const order = { slug: 'weather', words: ['雨'], exercises: false };

  test('hands a PDF to whoever asked for it, and to nobody else', async () => {
    const token = await server.signUp('teacher@example.com');
    const made = await server.as(token).app.mobile.topicHandout.render({ ...order, version: 'student' });
    expect(made).toMatchObject({ fileName: 'wendle-weather-student.pdf', remainingToday: 29 });
    const fetchAs = (bearer?: string) =>
      fetch(server.address + made.path, { headers: bearer ? { authorization: `Bearer ${bearer}` } : {} });
    const answer = await fetchAs(token);
    expect(answer.headers.get('content-type')).toBe('application/pdf');
    expect((await answer.text()).slice(0, 5)).toBe('%PDF-');
    expect((await fetchAs()).status).toBe(401);
    expect((await fetchAs(await server.startGuest())).status).toBe(404);
  });

  test('makes thirty a day, also when they are asked for at once', async () => {
    const { app } = server.as(await server.signUp('busy@example.com'));
    await app.mobile.topicHandout.render(order);
    const database = openDatabase(server.dataFolder);
    const own = await database
      .selectFrom('handout')
      .innerJoin('user', 'user.id', 'handout.userId')
      .select(['userId', 'day'])
      .where('email', '=', 'busy@example.com')
      .executeTakeFirstOrThrow();
    const others = Array.from({ length: 28 }, () => ({ ...own, id: randomUUID(), pdf: null }));
    await database.insertInto('handout').values(others).execute();
    await database.destroy();
    const last = await Promise.allSettled([1, 2].map(() => app.mobile.topicHandout.render(order)));
    expect(last.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
    await expect(app.mobile.topicHandout.render(order)).rejects.toMatchObject({
      status: 429,
      message: 'TOPIC_HANDOUT_DAILY_LIMIT',
    });
  });

  test('refuses words that the topic lacks without counting them', async () => {
    const { app } = server.as(await server.signUp('other@example.com'));
    await expect(app.mobile.topicHandout.render({ ...order, words: ['寿司'] })).rejects.toMatchObject({
      status: 400,
    });
    expect((await app.mobile.topicHandout.render(order)).remainingToday).toBe(29);
  });
});
