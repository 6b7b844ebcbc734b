import type { Messages } from '../en';
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderEs } from './sentence-builder';
import { typingEs } from './typing';

export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook.es,
      detail: 'Tus palabras y tu progreso',
    },
    review: {
      title: TOOL_TITLES.review.es,
      detail: 'Hoy, según la curva del olvido',
    },
    levelTest: {
      title: TOOL_TITLES.levelTest.es,
      detail: 'Tu nivel JLPT en minutos',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart.es,
      detail: 'Sonidos, trazos y rōmaji',
    },
    strokes: {
      title: TOOL_TITLES.strokes.es,
      detail: 'Míralos y practícalos',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio.es,
      detail: 'Escucha japonés con furigana',
    },
    translation: {
      title: TOOL_TITLES.translation.es,
      detail: 'El japonés junto a su traducción',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter.es,
      detail: 'Añade furigana a cualquier texto',
    },
    typing: {
      title: typingEs.title,
      detail: typingEs.toolDetail,
    },
    sentence: {
      title: sentenceBuilderEs.title,
      detail: sentenceBuilderEs.toolDetail,
    },
  },
  gates: {
    sentence: sentenceBuilderEs.gate,
    wordBook: {
      title: 'Inicia sesión para ver tus palabras',
      detail: 'Tus palabras guardadas se sincronizan con tu cuenta web.',
    },
    review: {
      title: 'Inicia sesión para repasar',
      detail: 'Tus palabras guardadas vuelven para repasarlas según la curva del olvido.',
    },
    levelTest: {
      title: 'Inicia sesión para hacer el test de nivel',
      detail: 'Tu resultado sirve para recomendar artículos adecuados.',
    },
    textAudio: {
      title: 'Inicia sesión para crear audio',
      detail: 'Lo que generas se guarda en tu cuenta.',
    },
    translation: {
      title: 'Inicia sesión para comparar traducciones',
      detail: 'Tus comparaciones se guardan en tu cuenta.',
    },
  },
};
