/*
 * Reshapes finished noun phrases by pattern alone: it makes them somebody's own, turns a place
 * into a destination, adds an adjective, or joins several. There is no grammar data behind it, so
 * gender and number are read from the article, and from short word lists where the article doesn't
 * tell. A noun that is new to the lexicon may therefore need an entry in those lists.
 */
import type { ContentLanguageCode } from '@wendle/common';
import { piece, type Spoken } from './speak-clause';

/**
 * Swaps the article for "my": "a dog" becomes "my dog", and "the" phrases stay as they are.
 * Chinese only loses its measure word, and Korean comes back unchanged.
 */
export function toOwn(phrase: string, language: ContentLanguageCode): string {
  switch (language) {
    case 'en':
      return /^the /.test(phrase) ? phrase : `my ${phrase.replace(/^(?:an?|some) /, '')}`;
    case 'fr':
      // French says "mon" before a vowel even for feminine nouns, so this has to run before "une"
      // turns into "ma": "une amie" gives "mon amie", "une robe" gives "ma robe".
      return phrase
        .replace(/^(?:un |une (?=[aeiouyhé])|de l’)/, 'mon ')
        .replace(/^une /, 'ma ')
        .replace(/^des /, 'mes ');
    case 'es':
      return /^(?:el|la) /.test(phrase)
        ? phrase
        : /^un[oa]s /.test(phrase)
          ? phrase.replace(/^un[oa]s /, 'mis ')
          : `mi ${phrase.replace(/^una? /, '')}`;
    default:
      return phrase.replace(MEASURE, '');
  }
}

export const MEASURE = /^一[个個位张張只隻家把条條本件双雙台顶頂支块塊封部幅首份根匹头頭顆辆輛篇]/;

/** Where one goes, from where one is. */
export function toDestination(place: string, language: ContentLanguageCode): string {
  switch (language) {
    case 'en':
      return place === 'at home' ? 'home' : place.replace(/^(?:at|in) /, 'to ');
    case 'es':
      // The second step contracts what the first leaves: "en el parque" becomes "a el parque",
      // then "al parque".
      return place.replace(/^en /, 'a ').replace(/^a el /, 'al ');
    case 'zh':
    case 'zh-Hant':
      return place.replace(/[里裡]$/, '');
    default:
      return place;
  }
}

/** Puts an adjective into a noun phrase without "the". */
export function describe(noun: string, forms: string, language: ContentLanguageCode): Spoken[] {
  // The pattern's last alternative is empty, so a noun without an article still matches, with all
  // of it in rest.
  const [, article = '', rest = ''] = ARTICLE.exec(noun) ?? [];
  switch (language) {
    case 'en': {
      // The article follows the word now behind it: "an apple" with "big" starts with "a big".
      const own = /^an? $/.test(article) ? `${/^[aeiou]/.test(forms) ? 'an' : 'a'} ` : article;
      return [piece('adjective', own + forms), piece('object', rest)];
    }
    case 'ko':
      return [piece('adjective', forms), piece('object', noun)];
    case 'fr':
    case 'es': {
      // "petit/petite <" splits into the forms and an empty string, while without "<" standsBefore
      // is undefined. Only undefined puts the adjective behind the noun.
      const [words = '', standsBefore] = forms.split(' <');
      const [masculine = '', feminine = masculine] = words.split('/');
      const isFeminine = /^(?:une|una|unas|de la|ma) $/.test(article) || FEMININE.test(rest);
      const isPlural =
        /^(?:des|unos|unas|mes|mis) $/.test(article) || (language === 'es' && PLURAL.test(noun));
      const single = isFeminine ? feminine : masculine;
      const form = isPlural ? toPlural(single, language) : single;
      if (standsBefore === undefined) return [piece('object', noun), piece('adjective', form)];
      // De nouvelles chaussures.
      const before = article === 'des ' ? (/^[aeiouyhé]/.test(form) ? 'd’' : 'de ') : article;
      return [piece('adjective', before + beforeVowel(form, rest)), piece('object', rest)];
    }
    default: {
      // The adjective goes between measure word and noun: 一只狗 with 大 gives 一只大 and 狗.
      const measure = MEASURE.exec(noun)?.[0] ?? '';
      return [piece('adjective', measure + forms), piece('object', noun.slice(measure.length))];
    }
  }
}

const ARTICLE = /^(an? |une? |una? |unos |unas |du |de la |de l’|des |my |mon |ma |mes |mi |mis |)(.*)$/;

/** Nouns whose article doesn't tell. */
const FEMININE =
  /^(?:carne|leche|fruta|cerveza|agua|salsa|comida|ropa|verduras|flores|fresas|eau|chaussures|chaussettes|pantoufles|lunettes|fleurs|fraises|baguettes|cigarettes)/;

/** Spanish nouns that stand without an article. */
const PLURAL = /^(?:huevos|verduras|dulces|caramelos|flores|fresas|cigarrillos)/;

function toPlural(adjective: string, language: ContentLanguageCode): string {
  if (language === 'es') {
    // "azul" becomes "azules"; "marrón" drops its accent in "marrones".
    return /[aeiouáéíóú]$/.test(adjective) ? `${adjective}s` : `${adjective.replace('marrón', 'marron')}es`;
  }
  if (/[sx]$|^marron$|^bon marché$/.test(adjective)) return adjective;
  return adjective.endsWith('eau') ? `${adjective}x` : `${adjective}s`;
}

/**
 * Compares whole words, so feminine and plural forms pass unchanged; "un hôtel" takes "nouvel".
 */
const beforeVowel = (adjective: string, noun: string): string =>
  /^[aeiouyhéèê]/i.test(noun)
    ? adjective.replace(/^nouveau$/, 'nouvel').replace(/^vieux$/, 'vieil')
    : adjective;

export function joinNouns(nouns: readonly string[], language: ContentLanguageCode): string {
  const [first = '', ...others] = nouns;
  return others.reduce((joined, noun) => {
    switch (language) {
      case 'en':
        return `${joined} and ${noun}`;
      case 'fr':
        return `${joined} et ${noun}`;
      case 'es':
        // Spanish "y" turns into "e" before an i sound: "padre e hijo".
        return `${joined} ${/^h?i/i.test(noun) ? 'e' : 'y'} ${noun}`;
      case 'ko':
        // The particle hangs on the last noun joined so far, so its ending decides.
        return `${withParticle(joined, '과', '와')} ${noun}`;
      default:
        return `${joined}和${noun}`;
    }
  }, first);
}

/** Korean endings go by whether the last syllable ends in a consonant; 로 takes ㄹ for none. */
export function withParticle(noun: string, afterConsonant: string, afterVowel: string): string {
  const last = noun.charCodeAt(noun.length - 1);
  // Hangul syllables are laid out in runs of 28, one for each final consonant, with 0 for none. 책
  // gives 1 and takes 과; 물 gives 8, yet takes 로. An empty noun or other script counts as ending in
  // a vowel.
  const final = last >= 0xac00 && last <= 0xd7a3 ? (last - 0xac00) % 28 : 0;
  const isClosed = final !== 0 && !(afterVowel === '로' && final === RIEUL);
  return noun + (isClosed ? afterConsonant : afterVowel);
}

const RIEUL = 8;
