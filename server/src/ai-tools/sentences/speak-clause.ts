/*
 * Puts a clause into one of the content languages and says where each piece of it stands in the
 * result. An action clause is first turned into parts, which the grammar of the language sets in
 * order; an episode brings its own chunks and gets only time and subject added. Both then take one
 * path: empty pieces fall out, the rest are glued together, and a joint or a connection goes in
 * front. Places are counted in the body first and moved at the end, so whatever changes the text
 * must come before the counting or keep its length.
 */
import type { ContentLanguageCode } from '@wendle/common';
import type { ActionClause, Clause, EpisodeClause, Joint } from './clause';
import { piecesOf } from './episodes';
import type { Noun, Time } from './lexicon';
import { describe, joinNouns, MEASURE, toDestination, toOwn, withParticle } from './noun-phrases';

/** A piece of a translated clause, by what it says. */
export interface Spoken {
  role:
    | 'connection'
    | 'me'
    | 'time'
    | 'companions'
    | 'vehicle'
    | 'place'
    | 'receiver'
    | 'adjective'
    | 'object'
    | 'verb'
    /** The place of an episode's chunk. */
    | number;
  text: string;
}

/** With its place in the clause. */
export interface PlacedPiece extends Spoken {
  /**
   * Counted in the text that speakClause returns, with its joint or connection, not in the body
   * alone.
   */
  start: number;
}

export function speakClause(
  clause: Clause,
  language: ContentLanguageCode,
): { text: string; spoken: PlacedPiece[] } {
  const { joints, glue, mark, order } = GRAMMARS[language];
  const told = 'episode' in clause ? speakEpisode(clause, language) : order(speakParts(clause, language));
  // A part that isn't said is an empty string. It has to go before the gluing, or it would leave a
  // doubled space.
  const pieces = told.filter(({ text }) => text !== '');
  const last = pieces.at(-1);
  // Korean joins clauses by the ending of the verb, so its joints are mere spaces: 갔습니다 becomes
  // 갔고, or 갔지만 before a "but".
  if (language === 'ko' && clause.leads && last) {
    last.text = last.text.replace(/습니다$/, clause.leads === 'but' ? '지만' : '고');
  }
  // In English the full stop stands inside the quotes.
  if (language === 'en' && !clause.leads && last) last.text = last.text.replace(/(?<![.?!])”$/, '.”');
  let body = '';
  const placed = pieces.map((piece) => {
    // No glue at the very start, nor behind an apostrophe, where French runs on: j’ and ai make
    // j’ai.
    if (!/(?:^|’)$/.test(body)) body += glue;
    const start = body.length;
    body += piece.text;
    return { ...piece, start };
  });
  const lead = clause.connection?.said[language] ?? '';
  const joint = clause.joined && joints[jointOf(clause, clause.joined, language)];
  const whole = joint === null ? capitalize(lead + body) : joinTo(joint, body);
  // Measured from the end, because joinTo can shorten the joint. With " and " in front this is 5,
  // so a piece at 0 of the body stands at 5 of the whole.
  const before = whole.length - body.length;
  const connection: PlacedPiece = { role: 'connection', text: lead, start: 0 };
  return {
    text: clause.leads ? whole : endSentence(whole, mark, language),
    spoken: [
      ...(lead === '' ? [] : [connection]),
      ...placed.map((piece) => ({ ...piece, start: before + piece.start })),
    ].map(({ role, text, start }) => {
      const said = text.replace(/[,.，。：\s]+$/, '');
      // Cut from the whole and not taken from the piece, so that it has the capital letter:
      // "hier," is given back as "Hier", without its comma.
      return { role, text: whole.slice(start, start + said.length), start };
    }),
  };
}

/** Of several things the last alone has an "and". */
function jointOf(clause: Clause, joined: Joint, language: ContentLanguageCode): SaidJoint {
  if (joined === 'but') return 'but';
  // With three clauses the middle one still leads on and gets the comma; the last one leads
  // nowhere and gets the "and".
  if (clause.leads && clause.leads !== 'but') return 'list';
  return sharesSubject(clause, language) ? 'also' : 'and';
}

/** "also" when both are about the same person, "list" when more follow. */
type SaidJoint = 'and' | 'but' | 'also' | 'list';

/**
 * An episode can be about something else, so it counts only when its own words begin with the
 * subject. This looks at the untouched pieces, before speakEpisode cuts the "I" off.
 */
const sharesSubject = (clause: Clause, language: ContentLanguageCode): boolean =>
  clause.sharesSubject &&
  (!('episode' in clause) || SUBJECT.test(piecesOf(clause.episode, language)[0]?.text ?? ''));

const SUBJECT = /^(?:I |我)/;

/** "y" is "e" before its own sound, and 又 says 还 already. */
const joinTo = (joint: string, body: string): string =>
  (/^h?i/i.test(body)
    ? joint.replace(/ y $/, ' e ')
    : joint.replace(/[还還]$/, /^又/.test(body) ? '' : '$&')) + body;

/** What somebody asked ends a sentence with its own mark, but not in Spanish. */
const endSentence = (text: string, mark: string, language: ContentLanguageCode): string =>
  language !== 'es' && /[.?!？！]\s?[”」»]$/.test(text) ? text : text + mark;

/** What happened has its own words; only its time is added, and "I" left out where it was just said. */
function speakEpisode(clause: EpisodeClause, language: ContentLanguageCode): Spoken[] {
  const { episode, me, times } = clause;
  // These are new objects, so the cuts below don't reach the pieces that piecesOf gave.
  const pieces = piecesOf(episode, language).map(({ chunk, text }) => piece(chunk, text));
  const [first] = pieces;
  if (first && clause.sharesSubject) first.text = first.text.replace(SUBJECT, '');
  const isSaid = me !== null && !clause.sharesSubject;
  const said = isSaid ? (SUBJECT.exec(first?.text ?? '')?.[0] ?? '') : '';
  if (first) first.text = first.text.slice(said.length);
  return [
    piece('time', speakTime(times, language)),
    piece('me', language === 'ko' && me !== null ? '저는' : said.trim()),
    ...pieces,
  ];
}

/**
 * Parts are ready strings, empty when there is nothing to say. An order may leave some out, as
 * only the Chinese one uses the future word.
 */
type Parts = Record<Exclude<Spoken['role'], 'connection' | 'adjective' | 'object' | 'verb'>, string> & {
  /** Chinese tells the future before everything else that it says of the verb. */
  will: string;
  /** The verb with what it needs, in their order. */
  action: Spoken[];
};

interface Grammar {
  /** Between two clauses of a sentence. */
  joints: Readonly<Record<SaidJoint, string>>;
  /** Between pieces. */
  glue: string;
  mark: string;
  order(parts: Parts): Spoken[];
}

export const piece = (role: Spoken['role'], text: string): Spoken => ({ role, text });

const EUROPEAN = ({ me, time, action, receiver, companions, vehicle, place }: Parts): Spoken[] => [
  piece('time', time),
  piece('me', me),
  ...action,
  piece('receiver', receiver),
  piece('companions', companions),
  piece('vehicle', vehicle),
  piece('place', place),
];

/**
 * The receiver has no place here, because the verb form itself holds the spot for it; speakAction
 * fills that in.
 */
const CHINESE = ({ time, me, will, companions, vehicle, place, action }: Parts): Spoken[] => [
  piece('time', time),
  piece('me', me),
  piece('verb', will),
  piece('companions', companions),
  piece('vehicle', vehicle),
  piece('place', place),
  ...action,
];

const GRAMMARS: Readonly<Record<ContentLanguageCode, Grammar>> = {
  en: {
    joints: { list: ', ', and: ' and ', also: ' and ', but: ', but ' },
    glue: ' ',
    mark: '.',
    order: EUROPEAN,
  },
  fr: {
    joints: { list: ', ', and: ' et ', also: ' et ', but: ', mais ' },
    glue: ' ',
    mark: '.',
    order: EUROPEAN,
  },
  es: {
    joints: { list: ', ', and: ' y ', also: ' y ', but: ', pero ' },
    glue: ' ',
    mark: '.',
    order: EUROPEAN,
  },
  zh: {
    joints: { list: '，', and: '，', also: '，还', but: '，但是' },
    glue: '',
    mark: '。',
    order: CHINESE,
  },
  'zh-Hant': {
    joints: { list: '，', and: '，', also: '，還', but: '，但是' },
    glue: '',
    mark: '。',
    order: CHINESE,
  },
  ko: {
    joints: { list: ' ', and: ' ', also: ' ', but: ' ' },
    glue: ' ',
    mark: '.',
    order: ({ me, time, companions, vehicle, place, receiver, action }) => [
      piece('me', me),
      piece('time', time),
      piece('companions', companions),
      piece('vehicle', vehicle),
      piece('place', place),
      piece('receiver', receiver),
      ...action,
    ],
  },
};

function speakParts(clause: ActionClause, language: ContentLanguageCode): Parts {
  const { times, companions, vehicle, place, receiver } = clause;
  const said = (noun: Noun | null) => noun?.phrase[language] ?? '';
  const people = joinNouns(companions.map(said), language);
  const isChinese = language.startsWith('zh');
  // The particle that the verb takes with this kind of place; the first tag that the verb knows
  // decides. へ makes it a destination, and in Korean に gives 에 where others give 에서.
  const behind = place?.tags.map((tag) => clause.verb.places.get(tag)).find(Boolean);
  const at = behind === 'へ' ? toDestination(said(place), language) : said(place);
  // A form that begins with ^ goes without "I". The sign is only a mark, and speakAction removes
  // it before anything is said.
  const isMine = !clause.sharesSubject && !clause.verb.forms[clause.tense][language].startsWith('^');
  const me = { en: 'I', zh: '我', 'zh-Hant': '我', ko: clause.me === null ? '' : '저는', fr: '', es: '' };
  return {
    me: isMine ? me[language] : '',
    time: speakTime(times, language),
    companions: people === '' ? '' : WITH[language](people),
    vehicle: vehicle && language === 'ko' ? withParticle(said(vehicle), '으로', '로') : said(vehicle),
    place:
      at === ''
        ? ''
        : isChinese
          ? `在${at}`
          : language === 'ko'
            ? `${at}${behind === 'に' ? '에' : '에서'}`
            : at,
    receiver: receiver ? TO[language](said(receiver)) : '',
    will: clause.tense === 'future' && isMine ? '要' : '',
    action: speakAction(clause, language),
  };
}

const WITH: Readonly<Record<ContentLanguageCode, (people: string) => string>> = {
  en: (people) => `with ${people}`,
  zh: (people) => `和${people}`,
  'zh-Hant': (people) => `和${people}`,
  // 과 follows a closing consonant and 와 a vowel: 선생님과, but 친구와.
  ko: (people) => withParticle(people, '과', '와'),
  fr: (people) => `avec ${people}`,
  es: (people) => `con ${people}`,
};

const TO: Readonly<Record<ContentLanguageCode, (person: string) => string>> = {
  en: (person) => `to ${person}`,
  // The verb says where the person stands.
  zh: () => '',
  'zh-Hant': () => '',
  ko: (person) => `${person}에게`,
  // "à le" melts into "au", while "à la" and "à l’" stay as they are. Spanish does the same with
  // "a el" and "al".
  fr: (person) => `à ${person}`.replace(/^à le /, 'au '),
  es: (person) => `a ${person}`.replace(/^a el /, 'al '),
};

/** A day and a part of it make one phrase: yesterday morning. */
function speakTime(times: readonly Time[], language: ContentLanguageCode): string {
  // At most two times are said. One alone may be a day or a part of it and keeps its phrase whole;
  // none gives an empty string.
  const [day, part] = times.map(({ phrase }) => phrase[language]);
  const comma = language === 'fr' ? ',' : '';
  if (day === undefined || part === undefined) return day === undefined ? '' : day + comma;
  switch (language) {
    case 'en':
      // "yesterday" and "in the morning" become "yesterday morning".
      return `${day} ${part.replace(/^in the (?:early )?/, '')}`;
    case 'fr':
      return `${day} ${part.replace(/^(?:le |l’)/, '')},`;
    case 'ko':
      return `${day.replace(/에$/, '')} ${part}`;
    case 'es':
      return `${day} ${part}`;
    default:
      return day + part;
  }
}

function speakAction(clause: ActionClause, language: ContentLanguageCode): Spoken[] {
  const { verb, tense, receiver, adjective } = clause;
  const object = speakObject(clause, language);
  const objectPieces = adjective
    ? describe(object, adjective.forms[language], language)
    : [piece('object', object)];
  const form = verb.forms[tense][language].replace('^', '');
  if (language === 'ko') return [...objectPieces, piece('verb', form)];
  // A verb that says all by itself, such as 散步.
  if (!form.includes('_')) return [piece('verb', form)];
  // The signs are kept by the split: _ is where the object goes and @ the receiver. A form like
  // 给@买了_ gives 给, the receiver, 买了, the object and an empty piece that speakClause drops. Spaces
  // are trimmed because the glue adds them again.
  return form
    .split(/([_@])/)
    .map((text) => text.trim())
    .flatMap((text) => {
      if (text === '_') return objectPieces;
      return text === '@' ? piece('receiver', receiver?.phrase[language] ?? '') : piece('verb', text);
    });
}

function speakObject({ objects, verb, tense }: ActionClause, language: ContentLanguageCode): string {
  const phrases = objects.map((noun) => {
    // For a verb that needs a vehicle, a noun may have other words for being ridden; without them
    // its usual phrase is used.
    const ridden = verb.needs === 'vehicle' && 'ridden' in noun ? noun.ridden : null;
    const phrase = (ridden as Noun['phrase'] | null)?.[language] ?? noun.phrase[language];
    if (verb.needs === 'place') return toDestination(phrase, language);
    // Nobody loses or looks for just any wallet.
    if (verb.tags.some((tag) => tag === 'lose' || tag === 'own')) return toOwn(phrase, language);
    // One book is read once; what is done again and again has no number.
    return language.startsWith('zh') && tense !== 'past' ? phrase.replace(MEASURE, '') : phrase;
  });
  const joined = joinNouns(phrases, language);
  // Without an object there must be no particle either, or it would stand alone.
  if (language !== 'ko' || joined === '') return joined;
  if (verb.needs === 'place') return `${joined}에`;
  return verb.particle === 'と' ? withParticle(joined, '과', '와') : withParticle(joined, '을', '를');
}

/**
 * Keeps the length for the letters used here, so the places of the pieces still fit.
 */
const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
