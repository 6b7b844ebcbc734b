/*
 * Holds the text of three guides to Japanese kana as plain data: two on the scripts and one on
 * pronunciation. Nothing runs here beyond building the array, and the type import leaves no code
 * behind. SEO_TOPIC_DEFINITIONS spreads the array after JAPANESE_READING_TOPICS, so the order of
 * the entries here is also their order there. The three entries share one shape: a direct answer,
 * then two sections of prose, then three questions with answers. The script guides send the reader
 * to the chart for sound and stroke order, and the pronunciation guide refers to the page of a
 * kana.
 */
import type { SeoTopicDefinition } from './seo-pages';

/**
 * The annotation checks the entries at compile time: a missing field or a pageType outside
 * SEO_PAGE_TYPES is an error, and readonly bars a push through this name. It does not compare
 * values, so the pattern that a path is /kana/ followed by the slug is kept by hand. Some facts
 * stand in several places: the number 46 is in the hiragana answer, in its first question and in
 * the katakana answer. The beats named in the pronunciation guide agree with countMorae, which
 * gives おばさん 4, おばあさん 5 and きょ 1.
 */
export const KANA_TOPIC_DEFINITIONS: readonly SeoTopicDefinition[] = [
  {
    slug: 'hiragana',
    pageType: 'cluster',
    path: '/kana/hiragana',
    title: 'Hiragana Chart with Stroke Order and Examples',
    description:
      'See all hiragana in one chart with their sounds, animated stroke order and example words that you can listen to.',
    primaryKeyword: 'hiragana chart',
    secondaryKeywords: ['hiragana stroke order', 'learn hiragana', 'hiragana with example words'],
    directAnswer:
      'Hiragana is the basic Japanese script. It has 46 characters, and each one stands for a sound such as あ (a), か (ka) or ん (n). Two small marks and small ゃ, ゅ and ょ give the remaining sounds. Open a character in the chart to hear it, watch how it is written and see words that use it.',
    sections: [
      {
        heading: 'What hiragana is used for',
        body: 'Japanese words and word endings are written in hiragana, and so are particles such as は and を. In 食べます the kanji 食 carries the meaning, and べます shows the form of the verb. Furigana, the readings above kanji, is hiragana as well. This is why every learner starts with it.',
      },
      {
        heading: 'How to learn the chart',
        body: 'Learn one row of five characters at a time, from あいうえお to わをん. Watch the stroke-order animation, write each character a few times and say its sound. Then read the example words. Take special care with pairs that look alike, such as は and ほ, ぬ and め, or る and ろ.',
      },
    ],
    faqs: [
      {
        question: 'How many hiragana are there?',
        answer:
          'There are 46 basic characters. With voicing marks and combinations such as きゃ, the chart shows just over a hundred sounds.',
      },
      {
        question: 'How long does it take to learn hiragana?',
        answer:
          'Most people can read all of it after one or two weeks with fifteen minutes of practice a day.',
      },
      {
        question: 'Does stroke order matter?',
        answer:
          'Yes. The right order makes characters balanced and quick to write, and it prepares you for kanji, which follow the same habits.',
      },
    ],
  },
  {
    slug: 'katakana',
    pageType: 'cluster',
    path: '/kana/katakana',
    title: 'Katakana Chart with Stroke Order and Examples',
    description:
      'See all katakana in one chart with their sounds, animated stroke order and example words from everyday Japanese.',
    primaryKeyword: 'katakana chart',
    secondaryKeywords: ['katakana stroke order', 'learn katakana', 'katakana with example words'],
    directAnswer:
      'Katakana is the Japanese script for words from other languages, such as コーヒー (coffee) and テレビ (television). It has the same 46 basic sounds as hiragana, written with straighter strokes. Open a character in the chart to hear it, watch its stroke order and read words that use it.',
    sections: [
      {
        heading: 'Where you meet katakana',
        body: 'Menus, shop signs and product names are full of katakana. It is used for borrowed words, for foreign names and countries, for many animals and plants, and for sounds such as ワンワン, the barking of a dog. The line ー makes the vowel before it long: ケーキ is said with a long e.',
      },
      {
        heading: 'Characters that look alike',
        body: 'Four characters confuse nearly everyone: シ (shi), ツ (tsu), ソ (so) and ン (n). Watch their stroke-order animation. The long stroke of シ and ン rises from below, while that of ツ and ソ falls from above. Once your hand knows the direction, your eye will see the difference too.',
      },
    ],
    faqs: [
      {
        question: 'Should I learn hiragana or katakana first?',
        answer:
          'Learn hiragana first, since it is in every sentence. Start katakana right after it: the sounds are the same, and only the shapes are new.',
      },
      {
        question: 'Why does Japanese have two kana scripts?',
        answer:
          'Both grew out of kanji more than a thousand years ago, for different kinds of text. Today katakana marks borrowed words, much as italics do in English.',
      },
      {
        question: 'How do I write my name in katakana?',
        answer:
          'Write it by its sound, not by its spelling. Anna becomes アンナ and Thomas becomes トーマス.',
      },
    ],
  },
  {
    slug: 'pronunciation',
    pageType: 'cluster',
    path: '/kana/pronunciation',
    title: 'Japanese Pronunciation Rules: Long Vowels, っ and ん',
    description:
      'Learn how Japanese is pronounced: long vowels, small っ, ん, voicing marks, combined sounds and the particles は, へ and を.',
    primaryKeyword: 'Japanese pronunciation rules',
    secondaryKeywords: ['Japanese long vowels', 'small tsu pronunciation', 'how to pronounce は as wa'],
    directAnswer:
      'Japanese has five vowels, and every kana takes about the same time to say. A long vowel lasts two beats, small っ is a silent beat, and ん is a beat of its own. The particles は, へ and を are said wa, e and o. With these few rules you can pronounce almost any word that is written in kana.',
    sections: [
      {
        heading: 'Beats: long vowels, small っ and ん',
        body: 'Count the beats of a word. おばさん (aunt) has four, おばあさん (grandmother) five: the long vowel is the only difference. えい is mostly said as a long e and おう as a long o, as in せんせい and とうきょう. Small っ holds the next consonant for one beat: きて means come, きって means stamp. Before b, p and m, ん sounds like m, as in しんぶん.',
      },
      {
        heading: 'Marks, yōon and particles',
        body: 'Two short strokes make a sound voiced: か (ka) becomes が (ga). A small circle turns は (ha) into ぱ (pa). In yōon a small ゃ, ゅ or ょ joins the kana before it, so that きょ (kyo) is a single beat. As particles, は is said wa, へ is said e and を is said o. On each kana’s page you can hear the sound and watch the stroke-order animation.',
      },
    ],
    faqs: [
      {
        question: 'Why is は sometimes pronounced wa?',
        answer:
          'As a particle it marks the topic and keeps an old spelling, as in わたしは. Inside words such as はな it is said ha.',
      },
      {
        question: 'Is the Japanese r an English r?',
        answer:
          'No. The tip of the tongue taps once behind the upper teeth, so that ら lies between ra, la and da.',
      },
      {
        question: 'Does Japanese have stress?',
        answer:
          'Not as English has. The voice goes up or down instead: はし means chopsticks when it falls after は, and bridge when it rises to し.',
      },
    ],
  },
];
