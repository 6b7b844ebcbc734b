/*
 * Holds the written content of four guide pages about reading Japanese, as plain data without
 * logic. Each entry carries its address, the title, description and keywords, a short direct
 * answer, then sections of heading and body and a list of three questions with answers. The first
 * guide has six sections and the others have two. The texts are ordinary strings that mix English
 * with Japanese examples.
 */
import type { SeoTopicDefinition } from './seo-pages';

/**
 * In each entry the slug repeats the last part of the path, as in 'with-audio' and
 * '/japanese-reading/with-audio', and nothing here derives one from the other, so change both
 * together. The type annotation checks each entry against SeoTopicDefinition. The texts also make
 * promises about the product: furigana that can be switched on and off, a translation for every
 * sentence, audio that marks the spoken word, and questions at the end of each story. If one of
 * these changes, look through all four guides, since the same promise appears in several
 * descriptions, answers and sections.
 */
export const JAPANESE_READING_TOPICS: readonly SeoTopicDefinition[] = [
  {
    slug: 'for-beginners',
    pageType: 'cluster',
    path: '/japanese-reading/for-beginners',
    title: "How to Start Reading Japanese: A Beginner's Guide",
    description:
      'Learn kana, pick a short N5 story and read a little every day: a simple plan for your first months of reading Japanese.',
    primaryKeyword: 'Japanese reading for beginners',
    secondaryKeywords: ['how to start reading Japanese', 'easy Japanese stories', 'JLPT N5 reading practice'],
    directAnswer:
      'Learn hiragana and katakana first, then read very short texts written for JLPT N5. Wendle has stories at that level with furigana above the kanji, a translation and audio, so you can understand a whole text from the first week. One story a day is enough to make reading a habit.',
    sections: [
      {
        heading: 'Learn kana first',
        body: 'Every Japanese text uses hiragana and katakana, and furigana is written in them too. Take a row at a time on the kana pages: listen to each sound, follow the stroke order and read the example words aloud. Most learners know both scripts after two to four weeks. You need not be fast before you start to read, because stories are good kana practice.',
      },
      {
        heading: 'Start at N5, even if it feels easy',
        body: 'A good first text is one in which you know nearly every word. N5 stories keep to short sentences, everyday words and the です and ます forms. If you stop at every second word, the text is too hard: take an easier one and come back later. When whole stories feel effortless, move up to N4.',
      },
      {
        heading: 'A routine for one short article',
        body: 'Read the story once without help and guess what it is about. Read it again and look up the words that you need. Then check the translation of the sentences that stay unclear. At the end, listen to the audio while you follow the text, and answer the questions. Ten minutes are enough for all of it.',
      },
      {
        heading: 'Use furigana as support',
        body: 'Furigana is the small kana above a kanji that tells you how to read it. Keep it on while a word is new. Once you know a story, switch it off and read the text again: you will be surprised how many words you recognise. Switch it back on whenever it helps.',
      },
      {
        heading: 'Learn kanji through words',
        body: 'A kanji often has several readings, and a list of them is hard to remember. Words are easier: 水 is みず, and 水曜日 is すいようび. Save the words that you meet in stories and review them. The characters that you see most often will stay with you first.',
      },
      {
        heading: 'Read a little every day',
        body: 'Five minutes a day do more than an hour on Sunday, because you meet the same words again before you forget them. Wendle suggests a story at your level each day, keeps the words that you saved for review and shows how many days in a row you have read.',
      },
    ],
    faqs: [
      {
        question: 'Can I start reading Japanese without knowing kanji?',
        answer:
          'Yes. With hiragana and katakana you can read any text that has furigana, and you learn the kanji along the way, word by word.',
      },
      {
        question: 'How many words do I need for my first story?',
        answer:
          'With a few hundred everyday words N5 stories are comfortable. With a translation and word look-up you can begin with far fewer.',
      },
      {
        question: 'Should I translate every sentence?',
        answer:
          'No. Try to understand the sentence in Japanese first, and use the translation only to check what stays unclear.',
      },
    ],
  },
  {
    slug: 'with-furigana',
    pageType: 'cluster',
    path: '/japanese-reading/with-furigana',
    title: 'Japanese Stories with Furigana and Translation',
    description:
      'Read short Japanese stories with furigana above the kanji and a translation for every sentence, from JLPT N5 to N1.',
    primaryKeyword: 'Japanese reading with furigana',
    secondaryKeywords: [
      'Japanese stories with furigana',
      'Japanese text with furigana and English',
      'what is furigana',
    ],
    directAnswer:
      'Furigana is small kana above a kanji that shows how the word is read. On Wendle every story can be read with it, from JLPT N5 to N1. Switch it on for new words and off when you want to test yourself, tap a word for its meaning, and open the translation of a sentence when you are stuck.',
    sections: [
      {
        heading: 'How furigana helps you read',
        body: 'Without furigana an unknown kanji stops you: you can neither say the word nor look it up easily. With it you read on, hear the word in your head and connect its sound with its characters. It also shows which reading is meant. The character 生 is read なま in 生の魚, but せい in 学生.',
      },
      {
        heading: 'How to read without it, step by step',
        body: 'Read a story with furigana until you understand all of it. Then hide the readings and read the same story again. Look only at the words that you can not recall, and save them for review. If you do this with every story, you will need furigana less from week to week without ever reading a text that is too hard.',
      },
    ],
    faqs: [
      {
        question: 'Is it bad to rely on furigana?',
        answer:
          'No, as long as you also look at the kanji. Read each story once more without furigana, and the readings will move from the page into your memory.',
      },
      {
        question: 'Do Japanese people use furigana?',
        answer:
          'Yes. It stands in children’s books and many manga, and in texts for adults above rare words and names.',
      },
      {
        question: 'Can I turn furigana off?',
        answer: 'Yes. You can show or hide it at any time while you read, and the text stays where it is.',
      },
    ],
  },
  {
    slug: 'with-audio',
    pageType: 'cluster',
    path: '/japanese-reading/with-audio',
    title: 'Japanese Listening and Reading Practice with Audio',
    description:
      'Listen to short Japanese stories while you read along. Audio, text and translation for every JLPT level, from N5 to N1.',
    primaryKeyword: 'Japanese audio reading practice',
    secondaryKeywords: [
      'Japanese listening practice with text',
      'Japanese stories with audio',
      'read along in Japanese',
    ],
    directAnswer:
      'Reading and listening to the same text trains both skills at once: you see where a word ends and hear how it sounds. Every story on Wendle comes with audio that marks the word being spoken. Choose one at your JLPT level, read it first, then listen and follow the text at your own speed.',
    sections: [
      {
        heading: 'Read first, then listen',
        body: 'Read the story until you understand it. Then play the audio and follow the text with your eyes. Because you know what is being said, you can give your attention to the sounds: long vowels, the short stop of っ and the melody of each word. At last listen once more without looking at the text.',
      },
      {
        heading: 'Repeat aloud what you hear',
        body: 'Play one sentence, stop, and say it as closely to the speaker as you can. If it is too fast, slow the audio down. When single sentences go well, speak along with the audio, a moment behind it. This exercise is called shadowing. A few minutes a day make your speech smoother and your ears quicker.',
      },
    ],
    faqs: [
      {
        question: 'Should I read or listen first?',
        answer:
          'Read first if the text is new or difficult. Listen first if the story is easy for you and you want to test your ears.',
      },
      {
        question: 'Is slower audio bad for learning?',
        answer:
          'No. Slow the audio down until you can tell the words apart, and return to normal speed when you know the text.',
      },
      {
        question: 'Does this help with the JLPT listening section?',
        answer:
          'Yes. The listening section uses the words and grammar of the same level. Stories with audio make you quick at recognising them.',
      },
    ],
  },
  {
    slug: 'reading-comprehension',
    pageType: 'cluster',
    path: '/japanese-reading/reading-comprehension',
    title: 'Japanese Reading Comprehension Practice',
    description:
      'Practise Japanese reading comprehension with short graded texts and questions that show whether you understood them.',
    primaryKeyword: 'Japanese reading comprehension practice',
    secondaryKeywords: [
      'JLPT reading practice',
      'Japanese reading questions',
      'Japanese reading test with answers',
    ],
    directAnswer:
      'Read a short text at your level, then answer questions about it without looking back. Wendle has stories for each JLPT level from N5 to N1, and each one ends with questions. If you answer most of them correctly, try a harder text; if not, read the story again with furigana and translation.',
    sections: [
      {
        heading: 'How to read for meaning',
        body: 'Look for who does what before you worry about details. In Japanese the verb stands at the end, so read to the full stop before you decide what a sentence says. Words such as でも, だから and それから show how two sentences belong together. Underline in your mind what これ, それ and あの人 refer to: questions often ask exactly that.',
      },
      {
        heading: 'How to use the questions',
        body: 'Answer from memory first. Then find the sentence that proves your answer, also when you were right. For each wrong answer, ask yourself what went wrong: an unknown word, a grammar form, or a detail that you passed over. Look up the word or read the sentence once more, and repeat the questions a few days later.',
      },
    ],
    faqs: [
      {
        question: 'Which level should I choose?',
        answer:
          'Choose the level at which you understand the main story without help but still meet a few new words in each text.',
      },
      {
        question: 'How long should I practise for the JLPT?',
        answer:
          'One short text with questions each day is a good start. In the last weeks before the test, also practise against the clock.',
      },
      {
        question: 'What if I understand the words but not the sentence?',
        answer:
          'Find the verb at the end, then the particles は, が and を. They tell you who acts and on what. The translation helps you to check.',
      },
    ],
  },
];
