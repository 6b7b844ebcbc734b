import type { Messages } from '../en';
import { sentenceBuilderEs } from './sentence-builder';
import { typingEs } from './typing';

export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: 'Mis palabras',
      detail: 'Tus palabras guardadas y tu progreso',
    },
    review: {
      title: 'Repaso',
      detail: 'El repaso de hoy, según la curva del olvido',
    },
    levelTest: {
      title: 'Test de nivel',
      detail: 'Estima tu nivel JLPT en unos minutos',
    },
    kanaChart: {
      title: 'Tabla kana',
      detail: 'Hiragana y katakana, con sonidos y trazos',
    },
    strokes: {
      title: 'Orden de trazos',
      detail: 'Observa los trazos y luego practícalos',
    },
    textAudio: {
      title: 'Texto a audio',
      detail: 'Escucha cualquier texto en japonés, con furigana',
    },
    translation: {
      title: 'Palabra por palabra',
      detail: 'El japonés y su traducción, palabra por palabra',
    },
    furiganaConverter: {
      title: 'Furigana',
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
