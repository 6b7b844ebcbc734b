/*
 * Holds the fixed remarks of a comparison, each with one string for every content language, so a
 * new language code doesn't compile until all remarks have it. The English of WORDS_ONLY is
 * matched word for word in known-texts.test.ts.
 */
import type { ContentLanguageCode } from '@wendle/common';

// What the tools say themselves about a translation, in the learner's language.
type Remark = Readonly<Record<ContentLanguageCode, string>>;

/**
 * For Japanese words that nothing in the translation answers to.
 */
export const LEFT_OUT_IN_TRANSLATION: Remark = {
  en: 'The translation has no word of its own for this.',
  zh: '译文中没有单独的词与它对应。',
  'zh-Hant': '譯文中沒有單獨的詞與它對應。',
  ko: '번역문에는 이에 해당하는 말이 따로 없습니다.',
  fr: 'La traduction n’a pas de mot à part pour ceci.',
  es: 'La traducción no tiene una palabra propia para esto.',
};

/**
 * The other way round: for words of the translation without Japanese behind them, such as an “I”
 * where the sentence names no subject.
 */
export const ADDED_IN_TRANSLATION: Remark = {
  en: 'The Japanese leaves this unsaid.',
  zh: '日语原文中没有说出这一部分。',
  'zh-Hant': '日文原文中沒有說出這一部分。',
  ko: '일본어 원문에서는 생략된 부분입니다.',
  fr: 'Le japonais laisse ceci sous-entendu.',
  es: 'El japonés deja esto sobrentendido.',
};

export const NOT_A_TRANSLATION: Remark = {
  en: 'These are the words with their dictionary meanings, in Japanese order. This is not a translation.',
  zh: '这里按日语语序列出各词的词典释义，并不是译文。',
  'zh-Hant': '這裡按日文語序列出各詞的詞典釋義，並不是譯文。',
  ko: '일본어 어순대로 늘어놓은 낱말의 사전 뜻입니다. 번역이 아닙니다.',
  fr: 'Voici les mots avec leur sens dans le dictionnaire, dans l’ordre du japonais. Ce n’est pas une traduction.',
  es: 'Estas son las palabras con su significado de diccionario, en el orden del japonés. No es una traducción.',
};

/** Opens the list on the board itself. */
export const WORDS_ONLY: Remark = {
  en: 'Word meanings, not a translation: ',
  zh: '逐词释义，不是译文：',
  'zh-Hant': '逐詞釋義，不是譯文：',
  ko: '번역이 아닌 낱말 뜻: ',
  fr: 'Sens des mots, pas une traduction : ',
  es: 'Significado de las palabras, no una traducción: ',
};
