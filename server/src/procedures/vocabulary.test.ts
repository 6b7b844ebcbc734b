import { lemmaReadingOf } from '@wendle/common';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { type Client, startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
let anyone: Client['app'];
beforeAll(async () => {
  server = await startTestServer();
  anyone = server.as().app;
});
afterAll(() => server.stop());

describe('a word opens', () => {
  test.each([
    ['食べる', { written: '食べる', reading: 'たべる', definitionEn: 'to eat', jlptLevel: 'N5' }],
    // By its sound, another spelling and the other kana.
    ['たべる', { written: '食べる' }],
    ['綺麗', { written: '綺麗', reading: 'きれい', partOfSpeech: 'na-adjective' }],
    ['てれび', { written: 'テレビ' }],
    // Rarer than the list of common words.
    ['瞠目', { written: '瞠目', reading: 'どうもく', source: 'dictionary', jlptLevel: null }],
    // A character that is no word by itself.
    [
      '働',
      {
        entryType: 'kanji',
        strokeCount: 13,
        radical: '人',
        grade: 4,
        kanjiInfo: { meaningsFr: ['travailler'] },
      },
    ],
    // One of N4, and a word of N3. Its legs are no 八.
    ['元', { jlptLevel: 'N4', radical: '儿', kanjiInfo: { radicalNumber: 10 } }],
    // Hardly a word by itself, and first of all the one of 高い.
    ['高', { reading: 'たかい', definitionEn: 'tall, high, expensive' }],
    // As in 図書館 and 午後, and neither a lord's mansion nor the Horse.
    ['館', { reading: 'かん', definitionEn: 'large building, hall' }],
    ['午', { reading: 'ゴ', definitionEn: 'noon' }],
    // Read as in 判断, and also a seal of that sound.
    ['判', { reading: 'はん', definitionEn: 'judge, stamp', pronunciations: [{ reading: 'はん' }] }],
    // One that a dictionary also gives to lightning.
    ['電', { entryType: 'kanji', definitionEn: 'electricity' }],
    // Its level comes from its reading, and not from how it sounds or which characters it has.
    ['傘', { jlptLevel: 'N5' }],
    ['いくら', { definitionEn: 'how much (price)', jlptLevel: 'N5' }],
    // About as easy as 直す, whatever its characters are.
    ['治す', { definitionEn: 'to cure; to heal', jlptLevel: 'N4' }],
    // By itself hardly a word, and one of the first characters.
    ['学', { entryType: 'kanji', source: 'jlpt_library', jlptLevel: 'N5' }],
    // As it is written, before a commoner word of its sound.
    ['ジム', { written: 'ジム', definitionEn: 'gym' }],
    ['カエル', { definitionEn: 'frog' }],
    ['ほこり', { definitionEn: 'dust', pronunciations: [{ definitions: { en: ['dust', 'pride'] } }] }],
    ['もの', { written: 'もの', definitionEn: 'thing; object' }],
    // By the word that everybody means, and not by a plant or by 一日 read いちにち.
    ['あおい', { definitionEn: expect.stringContaining('blue') }],
    ['ついたち', { written: '一日', reading: 'ついたち', definitionEn: 'the first of the month' }],
    ['行ける', { written: '行く' }],
    ['ググった', { written: 'ググる' }],
    ['お寿司', { written: '寿司' }],
    // The everyday verb, and not 謳う or 摂る, which a list writes in kana.
    ['うたう', { written: '歌う' }],
    ['とる', { definitionEn: 'to take; to get' }],
    // By its usual reading.
    ['憤る', { reading: 'いきどおる' }],
    // A number with what it counts.
    ['3人', { id: '', reading: 'さんにん', definitionEn: 'three people' }],
    ['五匹', { id: '', reading: 'ごひき', definitionEn: '5: counts small animals' }],
    ['千万', { definitionEn: '10,000,000' }],
    // Told as what it is, and read as it is written.
    ['は', { partOfSpeech: 'particle' }],
    ['ごみ', { reading: 'ごみ' }],
    // No entry at all: prepared from its reading.
    ['小さい猫', { id: '', reading: 'ちいさいねこ', definitionEn: '', source: 'lookup' }],
  ])('%s', async (text, expected) => {
    expect(await anyone.vocabulary.detail({ text })).toMatchObject(expected);
  });

  test('with its accent, characters, relatives, sentences and stories, in the language asked for', async () => {
    const word = await anyone.vocabulary.detail({ text: '食べる', language: 'fr' });
    expect(word.definitionEn).toBe('manger');
    expect(word.pronunciations[0]?.pitchAccents).toEqual([2]);
    expect(word.characterParts).toMatchObject([{ character: '食', reading: 'た', strokeCount: 9 }]);
    expect(word.related.wordsByCharacter[0]?.words.map(({ written }) => written)).toContain('食べ物');
    expect(word.relatedArticles.map(({ slug }) => slug)).toContain('bakery-cat-n5');
    for (const { textJa, tokens, translationEn } of word.examples) {
      expect(
        tokens?.some(({ surface, lemma }) => lemma === '食べる' || surface === '食べる'),
        textJa,
      ).toBe(true);
      expect(translationEn).not.toBe('');
    }
    expect(word.examples.length).toBeGreaterThan(2);
  });

  test('and characters of a word that is read as a whole have no reading there', async () => {
    const { characterParts } = await anyone.vocabulary.detail({ text: '今日' });
    expect(characterParts).toMatchObject([
      { character: '今', reading: '' },
      { character: '日', reading: '' },
    ]);
  });

  test('a particle explains its work, and is no noun of the same sound', async () => {
    const { definitionEn } = await anyone.vocabulary.detail({ text: 'は', language: 'es' });
    expect(definitionEn).toContain('tema');
  });

  test('a form of a word opens the word, with all that belongs to it', async () => {
    const text = '食べました';
    const { written, definitionEn } = await anyone.vocabulary.detail({ text });
    expect({ written, definitionEn }).toEqual({ written: '食べる', definitionEn: 'to eat' });
    expect((await anyone.vocabulary.examples({ text })).examples).not.toEqual([]);
    expect((await anyone.vocabulary.detailExtras({ text })).related.sameJlptLevel).not.toEqual([]);
  });

  test('what katakana only happen to stand in has nothing to do with them', async () => {
    const { related } = await anyone.vocabulary.detail({ text: 'パン' });
    const words = related.containingWords.map(({ written }) => written);
    expect(words).toEqual(expect.arrayContaining(['食パン', 'フライパン']));
    expect(words).not.toContain('パンダ');
  });

  test.each([
    ['躊躇う', []],
    ['引っ越し', []],
    ['町', ['街', '待ち']],
  ])('%s is no homophone of itself in another spelling', async (text, homophones) => {
    const { related } = await anyone.vocabulary.detail({ text });
    expect(related.homophones.map(({ written }) => written)).toEqual(homophones);
  });

  test('but nothing opens for a text that is not Japanese', async () => {
    await expect(anyone.vocabulary.detail({ text: 'cat' })).rejects.toMatchObject({ code: 'NOT_FOUND' });
  });
});

test('a word has the synonyms and antonyms of that reading, or none', async () => {
  const reader = server.as(await server.signUp('relations@example.com')).app;
  const relationsOf = async (text: string, reading: string) => {
    const asked = { text, reading, definitionEn: '', entryType: 'word' } as const;
    const { synonyms, antonyms } = await reader.vocabulary.relations(asked);
    return [synonyms, antonyms].map((words) => words.map(({ written }) => written));
  };
  // English calls a shore a bank, too.
  expect(await relationsOf('銀行', 'ぎんこう')).toEqual([[], []]);
  expect(await relationsOf('暑い', 'あつい')).toEqual([[], ['寒い']]);
  expect(await relationsOf('額', 'ひたい')).toEqual([['おでこ'], []]);
  expect(await relationsOf('額', 'がく')).toEqual([[], []]);
  expect(await relationsOf('辛い', 'からい')).toEqual([[], ['甘い']]);
  expect(await relationsOf('辛い', 'つらい')).toEqual([['苦しい'], []]);
});

test('a word tapped in a story is read as the story reads it, and remembered for its reader', async () => {
  const { segments } = await anyone.article.detail({ slug: 'bakery-cat-n5' });
  const segment = segments[0];
  const token = segment?.tokens?.find(({ lemma }) => lemma === '来る');
  const place = { slug: 'bakery-cat-n5', segmentId: segment?.id, start: token?.start };
  const asked = { ...place, text: '来る', surface: '来ます', language: 'en' } as const;

  const user = server.as(await server.signUp('reader@example.com')).app;
  expect(await user.article.lookup(asked)).toMatchObject({
    text: '来る',
    reading: 'くる',
    readingSource: 'context',
    isBookmarked: false,
    requiresAuth: false,
    articleVersionId: 'bakery-cat-n5',
  });
  await user.vocabulary.recordLookup({ text: '猫' });
  const { items } = await user.vocabulary.recentLookups({});
  expect(items.map(({ written }) => written)).toEqual(['猫', '来る']);
  await expect(anyone.vocabulary.recentLookups({})).rejects.toMatchObject({ code: 'UNAUTHORIZED' });
});

describe('a tapped word says what it means where it stands', () => {
  test.each([
    ['two-lunches-n4', '五十分あるの', 'ある', 'ある', 'to be'],
    ['bakery-cat-n5', 'ある朝', 'ある', 'ある', 'a certain'],
    ['red-umbrella-n4', 'でも次の朝', '次', '次', 'next'],
    ['red-umbrella-n5', '五本ありました', '本', '本', 'long things'],
    ['red-umbrella-n4', '森さんは小さな', '森', '森', 'name'],
    ['gold-lines-n2', '気がつくと', '気がつく', '気がつく', 'notice'],
    ['the-last-roll-call-n2', '杖をついた', 'つい', '突く', 'to poke'],
    ['five-minutes-fast-n4', 'かべの古い', 'かべ', '壁', 'wall'],
    ['five-minutes-fast-n4', '五分進んで', '五', '五', 'five'],
    ['last-bus-n4', 'バスに乗れませんでした', '乗れ', '乗る', 'to ride'],
    ['one-note-a-night-n3', '一曲も弾けない', '弾け', '弾く', 'to play'],
    ['the-slow-elevator-n2', '窓をふいている', 'ふい', '拭く', 'to wipe'],
    ['the-bell-that-breathes-n1', '長かったかもしれない', 'かもしれ', 'かもしれない', 'might'],
    ['the-book-boat-n3', '書いてはいけない', 'いけ', 'いけない', 'must not'],
    ['the-slope-on-the-map-n1', '三十五年前', '三十五', '三十五', '35'],
    ['one-note-a-night-n3', '満足そうに', 'そう', 'そうだ', 'seems'],
    ['the-chair-for-failures-n2', '会議中の', '中', '中', 'during'],
    ['a-greeting-without-translation-n1', 'どの訳を選んでも', '訳', '訳', 'translation'],
    ['a-greeting-without-translation-n1', '訳し方の', '方', '方', 'way of'],
    ['a-greeting-without-translation-n1', '違約金', '金', '金', 'money'],
    ['bakery-cat-n5', '」と言います', 'と', 'と', 'quotes'],
    ['bakery-cat-n5', 'パン屋のおじさん', 'おじさん', 'おじさん', 'man'],
    ['the-last-roll-call-n2', '「はい。」', 'はい', 'はい', 'yes'],
    ['the-slope-on-the-map-n1', '三年目', '目', '目', 'order'],
    ['the-slope-on-the-map-n1', 'あるはず', 'ある', 'ある', 'to be'],
    ['the-slope-on-the-map-n1', 'どうか、すぐ', 'どうか', 'どうか', 'please'],
    ['two-lunches-n4', 'て。今から', 'て', 'てる', 'doing'],
    ['five-minutes-fast-n2', '差させて', 'せ', 'せる', 'lets'],
    ['the-chair-for-failures-n2', '取引先', '先', '先', 'people one'],
    ['the-slope-on-the-map-n1', '月を眺めに', '眺め', '眺める', 'to gaze'],
    ['two-lunches-n4', 'もしもし、ハル', 'ハル', 'ハル', 'name'],
  ])('%s: %s, %s', async (slug, passage, surface, text, meaning) => {
    const { segments } = await anyone.article.detail({ slug });
    const segment = segments.find(({ textJa }) => textJa.includes(passage));
    const from = segment?.textJa.indexOf(passage) ?? 0;
    const token = segment?.tokens?.find(
      (candidate) => candidate.start >= from && candidate.surface === surface,
    );
    const lemma = token?.lemma ?? surface;
    const reading = (token && lemmaReadingOf(token)) || undefined;
    const [matches] = await anyone.vocabulary.lemmas({ items: [{ lemma, reading }], limit: 1 });
    const written = matches?.[0]?.written ?? lemma;
    expect(written).toBe(text);
    const place = { slug, segmentId: segment?.id, start: token?.start, surface, reading };
    const { definitionEn } = await anyone.article.lookup({ ...place, text: written });
    expect(definitionEn).toContain(meaning);
  });
});

describe('a word of one’s own text is read and explained as the dictionary has it', () => {
  test.each([
    ['割る', 'われる', '割る', 'わる', 'to break'],
    ['今', 'こん', '今', 'いま', 'now'],
    ['省', 'しょう', '省', 'しょう', 'ministry'],
    ['人手', 'ひとで', '人手', 'ひとで', 'hands'],
    ['こしょう', 'こしょう', 'こしょう', 'こしょう', 'pepper'],
    ['かえる', 'かえる', '帰る', 'かえる', 'to go home'],
    ['行ける', 'いける', '行く', 'いく', 'to go'],
    ['会える', 'あえる', '会う', 'あう', 'to meet'],
    ['開ける', 'あける', '開ける', 'あける', 'to open'],
    ['によると', 'によると', 'によると', 'によると', 'according'],
    ['人気', 'ひとけ', '人気', 'ひとけ', 'sign of people'],
  ])('%s, %s', async (text, heard, written, reading, meaning) => {
    const [matches] = await anyone.vocabulary.lemmas({ items: [{ lemma: text, reading: heard }], limit: 1 });
    expect(matches).toMatchObject([{ written, reading }]);
    const answer = await anyone.vocabulary.lookup({ text: written, reading: heard });
    expect(answer).toMatchObject({ text: written, reading });
    expect(answer.definitionEn).toContain(meaning);
  });
});

test.each([
  ['本', 'ほん', '五本', 'counts'],
  ['山本', 'やまもと', '山本さん', 'name'],
  ['本', 'ほん', 'ごほん', 'counts'],
  ['本', 'ほん', 'ほん', 'book'],
  ['目', 'め', '二日目', 'in an order'],
  ['行き', 'ゆき', '京都行き', 'bound for'],
  ['鈴木', 'すずき', '鈴木', 'name'],
  ['アンナ', 'あんな', 'アンナ', 'name'],
  ['カエル', 'かえる', 'カエル', 'frog'],
])('%s (%s) in %s', async (text, reading, surface, meaning) => {
  const { definitionEn } = await anyone.vocabulary.lookup({ text, reading, surface });
  expect(definitionEn).toContain(meaning);
});

test.each([
  ['マイク', '私はマイクです。', 2, 'name'],
  ['マイク', '新しいマイクです。', 3, 'microphone'],
  ['本', 'ペンが五本あります。', 4, 'counts'],
  ['山本', '山本です。', 0, 'name'],
  ['三匹', '猫が三匹います。', 2, 'animals'],
  ['お寿司', 'お寿司を食べました。', 0, 'sushi'],
  ['にくい', '食べにくいです。', 2, 'difficult'],
  // An offset at which no word begins tells nothing.
  ['マイク', '私はマイクです。', 3, 'microphone'],
])('%s in %s, at %i', async (text, sentence, start, meaning) => {
  const { definitionEn } = await anyone.vocabulary.lookup({ text, sentence, start });
  expect(definitionEn).toContain(meaning);
});

test('lemmas answer in the order asked, and say when a meaning is in English', async () => {
  const items = [
    { lemma: 'はし', reading: 'はし' },
    { lemma: 'ぬるぽぽ' },
    { lemma: '瞠目' },
    { lemma: '食べる' },
  ];
  const [bridges, nothing, staring, eating] = await anyone.vocabulary.lemmas({
    items,
    limit: 2,
    language: 'ko',
  });
  expect(bridges?.map(({ written }) => written)).toEqual(['橋', '箸']);
  expect(nothing).toEqual([]);
  expect(staring).toMatchObject([{ written: '瞠目', definitionLanguage: 'en' }]);
  expect(eating).toEqual([{ written: '食べる', reading: 'たべる', definitionEn: '먹다' }]);
});

describe('search', () => {
  test.each([
    ['station', 'vocabulary', '駅'],
    // In any form, and by what people say today.
    ['ate', 'vocabulary', '食べる'],
    ['wrote', 'vocabulary', '書く'],
    ['running', 'vocabulary', '走る'],
    ['nurse', 'vocabulary', '看護師'],
    ['pretty', 'vocabulary', 'きれい'],
    ['taberu', 'vocabulary', '食べる'],
    ['食べ', 'vocabulary', '食べ物'],
    // As it stands in a text, and as people write it.
    ['食べました', 'vocabulary', '食べる'],
    ['高くて', 'vocabulary', '高い'],
    ['shimbun', 'vocabulary', '新聞'],
    ['matcha', 'vocabulary', '抹茶'],
    ['tabemasu', 'vocabulary', '食べる'],
    ['koohii', 'vocabulary', 'コーヒー'],
    ['kohi', 'vocabulary', 'コーヒー'],
    ['konnichiwa', 'vocabulary', 'こんにちは'],
    ['gakkō', 'vocabulary', '学校'],
    // The list of common words lacks it.
    ['おしかつ', 'vocabulary', '推し活'],
    ['oshikatsu', 'vocabulary', '推し活'],
    ['favorite star', 'vocabulary', '推し活'],
    // So it does these, which people write in kana.
    ['reshipi', 'vocabulary', 'レシピ'],
    ['もどかしくて', 'vocabulary', 'もどかしい'],
    ['laundromat', 'vocabulary', 'コインランドリー'],
    // Itself before a form of another word, and before a word that is seldom written so.
    ['みず', 'vocabulary', '水'],
    ['いく', 'vocabulary', '行く'],
    ['して', 'vocabulary', 'する'],
    ['いって', 'vocabulary', '言う'],
    ['前', 'vocabulary', '前'],
    ['要る', 'vocabulary', '要る'],
    ['ジム', 'vocabulary', 'ジム'],
    ['イカ', 'vocabulary', 'いか'],
    // Romaji don't tell ん from the n of にょ.
    ['kinyoubi', 'vocabulary', '金曜日'],
    ['tenin', 'vocabulary', '店員'],
    ['あげる', 'vocabulary', 'あげる'],
    ['wear', 'vocabulary', '着る'],
    ['to clean', 'vocabulary', '掃除'],
    ['wake up', 'vocabulary', '起きる'],
    ['to like', 'vocabulary', '好き'],
    ['part-time job', 'vocabulary', 'アルバイト'],
    ["I'm sorry", 'vocabulary', 'ごめんなさい'],
    ['katta', 'vocabulary', '買う'],
    ['deta', 'vocabulary', '出る'],
    ['hanasemasu', 'vocabulary', '話す'],
    ['iranai', 'vocabulary', '要る'],
    // Beginners leave out long vowels: these are no 炊く with し, no 黄 with の and no court.
    ['takushi', 'vocabulary', 'タクシー'],
    ['kino', 'vocabulary', '昨日'],
    ['chisai', 'vocabulary', '小さい'],
    ['okasan', 'vocabulary', 'お母さん'],
    ['tsuzukeru', 'vocabulary', '続ける'],
    ['ki o tsukete', 'vocabulary', '気をつける'],
    // Japanese says these with する.
    ['to marry', 'vocabulary', '結婚'],
    ['explain', 'vocabulary', '説明'],
    ['reserve', 'vocabulary', '予約'],
    ['cats', 'vocabulary', '猫'],
    ['strawberries', 'vocabulary', 'いちご'],
    ['children', 'vocabulary', '子供'],
    // The app speaks Korean, and explains words in English.
    ['고양이', 'vocabulary', '猫'],
    // What it means comes before what it sounds like.
    ['rain', 'vocabulary', '雨'],
    ['ｒａｉｎ', 'vocabulary', '雨'],
    ['kite', 'vocabulary', '凧'],
    ['ka', 'kana', 'か'],
    ['baker', 'article', 'bakery-cat'],
    ['n3', 'article', 'parrot-at-the-police-box'],
    ['weather', 'topic', '/kanji/topics/weather'],
    ['雨', 'topic', '/kanji/topics/weather'],
  ] as const)('"%s" finds %s %s first', async (q, type, expected) => {
    const { groups } = await anyone.search.overview({ q });
    const section = await anyone.search.section({ q, type, limit: 6 });
    expect(section.items).toEqual(groups[type]?.items);
    expect(JSON.stringify(section.items[0])).toContain(`"${expected}"`);
  });

  test.each([
    ['猫', 'fr', 'chat'],
    // Dust is no pride, and grapes no martial arts.
    ['ほこり', 'fr', 'poussière'],
    ['ぶどう', 'fr', 'raisin'],
    ['猫', 'ko', '고양이'],
    ['りんご', 'zh', '苹果'],
    ['森', 'fr', 'foret'],
    ['今日', 'fr', "aujourd'hui"],
    ['友達', 'zh', '朋友'],
    ['傘', 'zh', '雨伞'],
    ['日曜日', 'zh', '星期天'],
    // As Japanese write it, and not only Chinese.
    ['花火', 'zh-Hant', '煙火'],
    ['明るい', 'zh', '明亮'],
    ['眼鏡', 'zh-Hant', '眼鏡'],
    ['勉強', 'ko', '공부하다'],
    ['洗濯機', 'ko', '세탁기'],
    ['クレジットカード', 'ko', '신용카드'],
    ['犬', 'fr', 'chiens'],
    ['フランス語', 'fr', 'français'],
    ['心', 'fr', 'coeur'],
    ['鍵', 'es', 'llaves'],
    ['学生', 'fr', 'étudiante'],
    // A hall is no salt.
    ['ホール', 'es', 'sala'],
    ['犬', 'ko', '강아지'],
    ['疲れる', 'es', 'cansado'],
  ] as const)('finds %s in %s', async (written, language, q) => {
    const { groups } = await anyone.search.overview({ q, language });
    expect(groups.vocabulary?.items[0]).toMatchObject({ written });
  });

  test.each([
    ['すみません', 'すみません'],
    ['すいません', 'すみません'],
    ['いらっしゃいます', 'いらっしゃる'],
    ['仰いました', '仰る'],
    ['食べろ', '食べる'],
    ['寒かったら', '寒い'],
    ['まってて', '待つ'],
    ['読んじゃった', '読む'],
    ['食べさせられた', '食べる'],
    ['使わせてください', '使う'],
    ['お待ちください', '待つ'],
    ['飲んだり', '飲む'],
    ['買ってから', '買う'],
    ['食べても', '食べる'],
    ['食べずに', '食べる'],
    ['食べるな', '食べる'],
    ['結婚してから', '結婚'],
    ['暇じゃない', '暇'],
    // What one can do; 弾ける is also "to burst".
    ['話せます', '話す'],
    ['読めない', '読む'],
    ['弾けます', '弾く'],
    // Everyday words before 分かつ, 舞う and 行う, and the longer verb before the shorter.
    ['わかった', 'わかる'],
    ['まって', '待つ'],
    ['およいで', '泳ぐ'],
    ['行った', '行く'],
    // Another word than 居る, which has no such form.
    ['いらない', '要る'],
    // People write these in kana as well.
    ['出来ません', '出来る'],
    ['付けて', '付ける'],
    ['分かって', '分かる'],
    // Nobody does 止む or 空く, and a sentence is passed.
    ['止まれない', '止まる'],
    ['空けて', '空ける'],
    ['照れない', '照れる'],
    ['下された', '下す'],
    // No 売る with し.
    ['うるし', '漆'],
    ['続ければ', '続ける'],
    ['打ち出した', '打ち出す'],
  ])('%s goes to the word %s', async (q, text) => {
    expect((await anyone.search.overview({ q })).direct).toEqual({ type: 'vocabulary', text });
    expect((await anyone.vocabulary.detail({ text: q })).written).toBe(text);
  });

  test('offers a page for a word that no dictionary knows, and nothing for nothing or for Chinese', async () => {
    for (const q of ['猫駅長', '下雨']) {
      const { groups } = await anyone.search.overview({ q });
      expect(groups.vocabulary?.items).toMatchObject([{ written: q, candidate: true }]);
    }
    for (const q of [' ', 'あ'.repeat(17), '火车站']) {
      expect(await anyone.search.overview({ q })).toMatchObject({ groups: {}, total: 0 });
    }
    expect(await anyone.search.overview({ q: '看不懂', language: 'zh' })).toMatchObject({ total: 0 });
    await expect(anyone.vocabulary.detail({ text: '火车站' })).rejects.toMatchObject({ code: 'NOT_FOUND' });
  });
});

test('the words of the day stay while the others change, all for beginners', async () => {
  const draws = await Promise.all([1, 2, 3, 4].map(() => anyone.vocabulary.daily({})));
  const texts = draws.map(({ items }) => items.map(({ written }) => written));
  expect(new Set(texts.map((words) => words.slice(0, 3).join())).size).toBe(1);
  expect(new Set(texts.map((words) => words.slice(3).join())).size).toBeGreaterThan(1);
  expect(texts.every((words) => new Set(words).size === 6)).toBe(true);
  expect(new Set(draws.flatMap(({ items }) => items.map((item) => item.jlptLevel)))).toEqual(new Set(['N5']));

  const user = server.as(await server.signUp('daily@example.com')).app;
  const saved = { reading: '', definitionEn: '', contextDefinitionEn: '' };
  await user.bookmark.toggleVocabulary({ ...saved, text: texts[0]?.[0] ?? '' });
  const { items } = await user.vocabulary.daily({});
  expect(items.slice(0, 3).map(({ isBookmarked }) => isBookmarked)).toEqual([true, false, false]);
});

describe('speech', () => {
  test('gives the same sound for the same request, and plays it', async () => {
    const request = { kind: 'word', text: '食べる', reading: 'たべる' } as const;
    const asset = await anyone.speech.ensure(request);
    expect(await anyone.speech.ensure(request)).toEqual(asset);
    expect(await anyone.speech.status({ assetId: asset.assetId })).toEqual(asset);
    const sound = await fetch(asset.audioUrl ?? '');
    expect(sound.headers.get('content-type')).toBe('audio/mpeg');
  });

  test.each([
    { kind: 'kana', kana: 'っ' },
    { kind: 'example', exampleId: 'nothing' },
    { kind: 'text', text: '…' },
  ] as const)('has nothing to say for $kind', async (request) => {
    await expect(anyone.speech.ensure(request)).rejects.toMatchObject({ code: 'NOT_FOUND' });
  });
});

test('words have pictures in two sizes, each of its own reading', async () => {
  const [found, ...others] = await anyone.vocabulary.images.forWords({
    words: [{ text: '猫', reading: 'ねこ' }, { text: '意味' }, { text: '空', reading: 'から' }],
    language: 'fr',
  });
  expect(others).toEqual([]);
  expect(found).toMatchObject({ text: '猫', reading: 'ねこ', image: { alt: { fr: 'chat', ko: '고양이' } } });
  const sides = await Promise.all(
    [found?.image.url, found?.image.thumbUrl].map(async (address) => {
      const answer = await fetch(address ?? '');
      return (await sharp(Buffer.from(await answer.arrayBuffer())).metadata()).width;
    }),
  );
  expect(sides).toEqual([640, 192]);

  const { pronunciations } = await anyone.vocabulary.detail({ text: '風邪' });
  expect(pronunciations[0]?.image?.depictionWord).toBe('風邪');
});

test('a topic answers its page in the languages asked for, and saves its words for a learner alone', async () => {
  const [first] = await anyone.vocabulary.topics.list({ language: 'zh' });
  expect(first).toMatchObject({ slug: 'time', name: '时间', jlptLevels: expect.arrayContaining(['N5']) });
  const topic = await anyone.vocabulary.topics.detail({
    ...{ slug: 'weather', language: 'fr', learningLanguage: 'ko', imageText: 'locale', imageLocale: 'fr' },
  });
  expect(topic.name).toBe('Le temps qu’il fait');
  const rain = topic.words.find(({ text }) => text === '雨');
  expect(rain).toMatchObject({ reading: 'あめ', meaning: '비', core: true, jlptLevel: 'N5' });
  expect(Object.keys(rain?.image?.alt ?? {})).toEqual(['fr']);
  expect(await anyone.vocabulary.topics.forWord({ text: '雨' })).toMatchObject([
    { slug: 'weather', core: true },
  ]);

  const { topics } = server.as(await server.signUp('topics@wendle.test')).app.vocabulary;
  expect(await topics.bookmarkAll({ slug: 'weather', words: ['雨', '雪', '犬'] })).toEqual({
    added: ['雨', '雪'],
  });
  expect(await topics.bookmarkAll({ slug: 'weather', words: ['犬'] })).toEqual({ added: [] });
  const { added } = await topics.bookmarkAll({ slug: 'weather', band: 'n5' });
  expect(added).toContain('天気');
  expect(added).not.toContain('雨');
  expect(await topics.unbookmarkWords({ slug: 'weather', words: ['雨', '犬'] })).toEqual({ removed: ['雨'] });
  const { saved } = await topics.savedWords({ slug: 'weather' });
  expect(saved.length).toBe(added.length + 1);
});
