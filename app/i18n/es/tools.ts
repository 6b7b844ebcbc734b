/*
 * Holds the Spanish texts for the level test and for speech playback, and passes on the tool
 * screens' texts from their own module under the same key. The object is typed against the English
 * one, which is imported as a type only, so no English text is loaded from here. A text with a
 * value in it is a function, and its parameter types come from that English type.
 */
import type { toolsEn } from '../en/tools';
import type { MessagesLike } from '../message-tree';
import { toolScreens } from './tool-screens';

export const toolsEs: MessagesLike<typeof toolsEn> = {
  toolScreens,
  levelTest: {
    title: 'Mi nivel',
    subtitle: 'Ajusta la dificultad de tus lecturas',
    signInTitle: 'Inicia sesión para evaluar tu nivel',
    signInDetail: 'Tu resultado actualiza tus recomendaciones de lectura.',
    vocabularyTest: 'Test de vocabulario',
    intro:
      'En cada ronda, selecciona las palabras japonesas que conoces. Tras unas rondas, estimamos tu vocabulario y tu nivel JLPT.',
    submitRound: 'Enviar esta ronda',
    retake: 'Repetir el test',
    start: 'Empezar el test de nivel',
    manual: 'Elegir manualmente',
    current: 'Nivel de lectura actual',
    notSet: 'Sin definir',
    currentDetail:
      'Elegir un nivel ajusta tus recomendaciones; terminar el test de vocabulario también actualiza tu nivel evaluado.',
    doneTitle: 'Test completado',
    // Both values go in as given, with no rounding or digit grouping: N4 and 1500 end in "unas
    // 1500 palabras".
    doneDetail: (level, words) =>
      `Tu nivel evaluado es ${level}; probablemente conoces unas ${words} palabras.`,
    startFailed: 'No se puede empezar el test ahora',
    submitFailed: 'No se pudo enviar la ronda',
    saveFailed: 'No se pudo guardar tu nivel de lectura',
    retryLater: 'Inténtalo de nuevo más tarde.',
    round: (round, count) => `Ronda ${round} de ${count}`,
    // Only exactly 1 takes the singular, so 0 reads "0 seleccionadas" and 1 reads "1
    // seleccionada".
    known: (lit) => `Toca las palabras que conoces · ${lit} ${lit === 1 ? 'seleccionada' : 'seleccionadas'}`,
    assessed: 'Nivel evaluado',
  },
  speech: {
    notFound: 'Aún no hay audio disponible para este texto.',
    failed: 'No se pudo reproducir el audio ahora. Inténtalo de nuevo.',
  },
};
