/*
 * Translates an English part-of-speech label into one of five locales. The label is cut at commas
 * and slashes, each part is looked up in a table whose columns follow the list of locales, and the
 * results are joined with that locale's punctuation. One part without a translation is enough to
 * return the label as it came.
 */
import type { PartOfSpeechLabel } from './jmdict-parts-of-speech';

/** A text of which any part has no translation stays English as a whole, and so does one for any other locale. */
export function localizedPartOfSpeechLabel(label: PartOfSpeechLabel, locale: string): string {
  // This is -1 for a locale outside the list, such as "en". No row has a column -1, so each part
  // then counts as untranslated and the label comes back unchanged.
  const column = LOCALES.indexOf(locale);
  // Keys are lower-case and without outer spaces, so "Noun" is found too. "noun," leaves a blank
  // second part that matches no key.
  const translations = label
    .split(/[,/]/)
    .map((part) => TRANSLATIONS.get(part.trim().toLowerCase())?.[column]);
  // Joining would turn a missing translation into a blank: "noun, ateji" in Chinese would end in a
  // bare "、".
  if (!translations.every(Boolean)) return label;
  // A single slash decides for the whole label, so one that mixes commas and slashes is joined as
  // alternatives throughout.
  return translations.join(joiner(locale, label.includes('/')));
}

function joiner(locale: string, areAlternatives: boolean): string {
  // Chinese marks are full-width and take no space after them.
  if (locale === 'zh' || locale === 'zh-Hant') return areAlternatives ? '／' : '、';
  return areAlternatives ? ' / ' : ', ';
}

/**
 * The index of a locale here picks the column in each row of translations. Reordering this list
 * alone would give the wrong language, and a locale added without its column would leave labels in
 * English.
 */
const LOCALES: readonly string[] = ['zh', 'zh-Hant', 'ko', 'fr', 'es'];

/** By the English label; the translations stand in the order of the locales. */
const TRANSLATIONS: ReadonlyMap<string, readonly string[]> = new Map([
  ['noun', ['名词', '名詞', '명사', 'nom', 'sustantivo']],
  ['proper noun', ['专有名词', '專有名詞', '고유명사', 'nom propre', 'nombre propio']],
  ['pronoun', ['代词', '代名詞', '대명사', 'pronom', 'pronombre']],
  ['kuru verb', ['カ变动词', 'カ變動詞', '카변 동사', 'verbe en kuru', 'verbo en kuru']],
  ['zuru verb', ['ザ变动词', 'ザ變動詞', '자변 동사', 'verbe en zuru', 'verbo en zuru']],
  ['suru verb', ['サ变动词', 'サ變動詞', '사변 동사', 'verbe en suru', 'verbo en suru']],
  ['ichidan verb', ['一段动词', '一段動詞', '일단 동사', 'verbe ichidan', 'verbo ichidan']],
  ['godan verb', ['五段动词', '五段動詞', '오단 동사', 'verbe godan', 'verbo godan']],
  ['verb', ['动词', '動詞', '동사', 'verbe', 'verbo']],
  ['i-adjective', ['い形容词', 'い形容詞', 'い형용사', 'adjectif en -i', 'adjetivo en -i']],
  ['na-adjective', ['な形容词', 'な形容詞', 'な형용사', 'adjectif en -na', 'adjetivo en -na']],
  ['no-adjective', ['の形容词', 'の形容詞', 'の형용사', 'adjectif en -no', 'adjetivo en -no']],
  ['pre-noun adjectival', ['连体词', '連體詞', '연체사', 'adnominal', 'adnominal']],
  [
    'taru adjective',
    ['タル形容动词', 'タル形容動詞', 'たる형용동사', 'adjectif en -taru', 'adjetivo en -taru'],
  ],
  ['prenominal', ['连体修饰语', '連體修飾語', '연체 수식어', 'prénominal', 'prenominal']],
  ['adjective', ['形容词', '形容詞', '형용사', 'adjectif', 'adjetivo']],
  ['adverb', ['副词', '副詞', '부사', 'adverbe', 'adverbio']],
  ['auxiliary', ['补助词', '補助詞', '보조사', 'auxiliaire', 'auxiliar']],
  ['auxiliary verb', ['助动词', '助動詞', '조동사', 'verbe auxiliaire', 'verbo auxiliar']],
  [
    'auxiliary adjective',
    ['补助形容词', '補助形容詞', '보조 형용사', 'adjectif auxiliaire', 'adjetivo auxiliar'],
  ],
  ['conjunction', ['接续词', '接續詞', '접속사', 'conjonction', 'conjunción']],
  ['copula', ['判断词', '判斷詞', '단정 조동사', 'copule', 'cópula']],
  ['counter', ['助数词', '助數詞', '조수사', 'classificateur', 'clasificador']],
  ['expression', ['惯用表达', '慣用表達', '관용 표현', 'expression', 'expresión']],
  ['interjection', ['感叹词', '感嘆詞', '감탄사', 'interjection', 'interjección']],
  ['numeral', ['数词', '數詞', '수사', 'numéral', 'numeral']],
  ['prefix', ['接头词', '接頭詞', '접두사', 'préfixe', 'prefijo']],
  ['suffix', ['接尾词', '接尾詞', '접미사', 'suffixe', 'sufijo']],
  ['particle', ['助词', '助詞', '조사', 'particule', 'partícula']],
  ['n.', ['名词', '名詞', '명사', 'nom', 'sust.']],
  ['v.', ['动词', '動詞', '동사', 'verbe', 'verbo']],
  ['i-adj.', ['い形容词', 'い形容詞', 'い형용사', 'adj. en -i', 'adj. en -i']],
  ['na-adj.', ['な形容词', 'な形容詞', 'な형용사', 'adj. en -na', 'adj. en -na']],
  ['adv.', ['副词', '副詞', '부사', 'adv.', 'adv.']],
  ['pron.', ['代词', '代名詞', '대명사', 'pron.', 'pron.']],
  ['num.', ['数词', '數詞', '수사', 'num.', 'num.']],
  ['expr.', ['惯用表达', '慣用表達', '관용 표현', 'expr.', 'expr.']],
]);
