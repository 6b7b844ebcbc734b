/*
 * Contains the French texts of the article reader: header, study steps, audio dock, tools,
 * settings, key words, paragraph actions and error toasts. Sentences with a level, a word or a
 * number are functions, and the caller passes values that are ready to show. Word counts go
 * through one shared helper, so the header, the tools list and the key words summary agree on
 * singular and plural.
 */
import type { readerEn } from '../en/reader-screen';
import type { MessagesLike } from '../message-tree';

/**
 * countedWords is used in this object before its declaration further down. That works because
 * function declarations are hoisted; turned into a const arrow function below the object, it would
 * throw while the module loads.
 */
export const readerFr: MessagesLike<typeof readerEn> = {
  readerScreen: {
    minutes: (minutes) => `${minutes} min`,
    words: countedWords,
    dialogue: 'Dialogue',
    hint: "Touchez un mot pour son sens · appuyez longuement sur un paragraphe pour l'écouter ou le traduire",
    back: 'Retour',
    opening: "Ouverture de l'article",
    switchLevel: (level) => `Passer à la version ${level}`,
    save: "Enregistrer l'article",
    unsave: 'Retirer des articles enregistrés',
    watchVideo: 'Voir la vidéo',
    watchVideoLabel: "Voir la vidéo de l'article",
    lookUp: (word) => `Consulter ${word}`,
    steps: {
      read: 'Lire',
      audio: 'Écouter',
      quiz: 'Quiz',
      // step is a label that is ready to show, such as 'Lire', and done picks the ending: 'Lire :
      // fait' or 'Lire : à faire'.
      state: (step, done) => `${step} : ${done ? 'fait' : 'à faire'}`,
    },
    description: {
      more: 'Afficher le résumé',
      less: 'Réduire',
    },
    dock: {
      play: "Lire l'article",
      pause: 'Pause',
      previous: 'Paragraphe précédent',
      next: 'Paragraphe suivant',
      rate: (rate) => `Vitesse de lecture ${rate}×`,
      openTools: "Ouvrir les outils d'étude",
      closeTools: "Fermer les outils d'étude",
      progress: "Progression de l'audio",
      noAudio: "Pas d'audio",
    },
    tools: {
      furigana: 'Furigana',
      romaji: 'Rōmaji',
      translation: 'Afficher la traduction',
      comparison: 'Comparaison mot à mot',
      dialogueLayout: 'Dialogue gauche / droite',
      loop: 'Audio en boucle',
      settings: 'Réglages de lecture',
      // size and font are labels chosen by the caller, while 'voix' is a fixed word: no voice name
      // is passed in.
      settingsDetail: (size, font) => `Taille ${size} · ${font} · voix`,
      video: 'Voir la vidéo',
      keyWords: 'Mots clés',
      keyWordsDetail: countedWords,
      quiz: 'Quiz de lecture',
      // Answered questions come first, then the total: (3, 5) gives '3 / 5 répondues'.
      quizDetail: (answered, count) => `${answered} / ${count} répondues`,
      share: "Partager l'article",
    },
    settings: {
      title: 'Réglages de lecture',
      close: 'Fermer les réglages de lecture',
      font: 'Police',
      fontRounded: 'Arrondie',
      fontSerif: 'Mincho',
      lineSpacing: 'Interligne',
      compact: 'Serré',
      relaxed: 'Aéré',
      furigana: 'Furigana',
      furiganaAboveLevelHint:
        "Lectures seulement sur les kanji au-dessus de mon niveau JLPT, ou de celui de l'article s'il n'est pas défini.",
      showRomaji: 'Afficher le rōmaji',
      showTranslation: 'Afficher la traduction',
      highlightSaved: 'Surligner les mots enregistrés',
      followAudio: "Défiler avec l'audio",
      voice: 'Voix de lecture',
      voiceLocked: 'Les dialogues utilisent des voix de personnages fixes.',
      female: 'Féminine',
      male: 'Masculine',
      larger: 'Agrandir le texte',
      smaller: 'Réduire le texte',
      furiganaModes: {
        all: 'Tous les kanji',
        'above-level': 'Au-dessus du niveau',
        off: 'Masqués',
      },
    },
    keyWords: {
      title: 'Mots clés de cet article',
      close: 'Fermer les mots clés',
      // The two numbers agree separately: (12, 1) gives '12 mots · 1 enregistré', and (12, 3) ends
      // in '3 enregistrés'.
      summary: (count, saved) =>
        `${countedWords(count)} · ${saved} ${saved <= 1 ? 'enregistré' : 'enregistrés'}`,
      open: (word) => `Ouvrir ${word}`,
      play: (word) => `Écouter ${word}`,
      save: (word) => `Enregistrer ${word}`,
      unsave: (word) => `Retirer ${word} de vos mots`,
    },
    segment: {
      playFrom: "Lire à partir d'ici",
      showTranslation: 'Traduction',
      hideTranslation: 'Masquer la traduction',
      compare: 'Comparer',
      compareInline: 'Comparer',
      close: 'Fermer les actions du paragraphe',
    },
    video: {
      close: 'Fermer la vidéo',
    },
    toasts: {
      voiceFailed: 'Impossible de charger cette voix pour le moment ; lecture avec la voix par défaut.',
      audioFailed: "Impossible de lire l'audio de l'article pour le moment",
      audioFailedDetail: 'Vérifiez votre connexion et réessayez.',
    },
  },
};

/**
 * Zero takes the singular in French, so the test is <= 1 and not === 1: 0 gives '0 mot', 1 gives
 * '1 mot' and 2 gives '2 mots'.
 */
function countedWords(count: number): string {
  return `${count} ${count <= 1 ? 'mot' : 'mots'}`;
}
