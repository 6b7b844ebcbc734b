import type { Messages } from '../en';
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderEs } from './sentence-builder';
import { typingEs } from './typing';

export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook.es,
      detail: 'Tus palabras guardadas y tu progreso',
    },
    review: {
      title: TOOL_TITLES.review.es,
      detail: 'El repaso de hoy, según la curva del olvido',
    },
    levelTest: {
      title: TOOL_TITLES.levelTest.es,
      detail: 'Estima tu nivel JLPT en unos minutos',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart.es,
      detail: 'Hiragana y katakana, con sonidos y trazos',
    },
    strokes: {
      title: TOOL_TITLES.strokes.es,
      detail: 'Observa los trazos y luego practícalos',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio.es,
      detail: 'Escucha cualquier texto en japonés, con furigana',
    },
    translation: {
      title: TOOL_TITLES.translation.es,
      detail: 'El japonés y su traducción, palabra por palabra',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter.es,
      detail: 'Añade furigana a cualquier texto en japonés',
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
