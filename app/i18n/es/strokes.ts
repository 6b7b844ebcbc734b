/*
 * Holds the Spanish texts for viewing and practising stroke order, both on the full screen and in
 * the smaller stroke player. Messages receive characters, positions and limits as arguments and
 * place them as given. The practice counter and the player's stroke label are the same function,
 * so both always read alike.
 */
import type { strokesEn } from '../en/strokes';
import type { MessagesLike } from '../message-tree';

export const strokesEs: MessagesLike<typeof strokesEn> = {
  strokesScreen: {
    title: 'Orden de trazos',
    subtitle: 'Observa los trazos y practícalos',
    inputLabel: 'Kanji o kana para ver su orden de trazos',
    placeholder: (max) => `Escribe hasta ${max} kanji o kana`,
    clear: 'Borrar',
    // Takes the limit, not the length of what was typed: with a limit of 8 it says the first 8
    // characters are shown.
    truncated: (max) => `Mostrando los primeros ${max} caracteres`,
    sample: (text) => `Orden de trazos de «${text}»`,
    emptyTitle: 'Escribe un kanji o un kana para ver sus trazos',
    emptyDetail: 'También vale un texto en japonés: solo se muestran sus kanji y kana.',
    // The kind is the translated name from kinds, so "Hiragana" with ka gives "Hiragana · ka".
    kindWithRomaji: (kind, romaji) => `${kind} · ${romaji}`,
    // No offset is added, so the position must already count from one.
    pick: (position, character) => `Carácter ${position}: ${character}`,
    play: (character) => `Escuchar «${character}»`,
    detailTitle: 'Abrir en el diccionario',
    detail: (character) => `Lecturas, significados y palabras con «${character}»`,
    wordTitle: (word) => `Abrir «${word}»`,
    wordDetail: 'Lectura, significado y ejemplos de la palabra completa',
    credit: 'Orden de trazos: KanjiVG (CC BY-SA 3.0)',
    modes: {
      animate: 'Observar',
      practice: 'Practicar',
    },
    kinds: {
      kanji: 'Kanji',
      hiragana: 'Hiragana',
      katakana: 'Katakana',
    },
    practice: {
      ready: 'Traza esta línea con el dedo, en orden',
      good: 'Bien hecho, siguiente trazo',
      miss: 'Casi. Revisa dónde empieza y hacia dónde va el trazo',
      hint: 'Se muestra el trazo. Síguelo desde su punto de inicio',
      done: 'Muy bien: todos los trazos están en orden',
      // Appends the tally to a finished message, so the text of miss or hint can be passed in:
      // "Casi" with 2 and 3 gives "Casi (2/3)".
      missCount: (message, misses, limit) => `${message} (${misses}/${limit})`,
      counter: strokeOf,
      again: 'Practicar otra vez',
      showHint: 'Mostrar este trazo',
      restart: 'Empezar de nuevo',
      canvasHint: 'Traza el carácter con el dedo, trazo a trazo',
      canvasLabel: (stroke, count) => `Práctica de trazos, trazo ${stroke} de ${count}`,
      // One stroke cannot be "in order", so the singular is a different sentence, not just a
      // different ending. Two gives "Los 2 trazos están en orden".
      success: (count) =>
        count <= 1 ? '¡Genial! El trazo está bien hecho' : `¡Genial! Los ${count} trazos están en orden`,
    },
  },
  strokeOrder: {
    loading: (character) => `Cargando orden de trazos de ${character}`,
    missing: 'Aún no hay orden de trazos para este carácter',
    reload: 'Recargar el orden de trazos',
    loadFailed: 'No se pudo cargar el orden de trazos. Toca para reintentar',
    stroke: strokeOf,
    play: 'Reproducir la animación de los trazos',
    pause: 'Pausar la animación de los trazos',
    replay: 'Repetir los trazos',
  },
};

/**
 * Has to be a hoisted declaration, because the object above reads it twice while the module loads.
 * Stroke numbers count from one as passed in: 2 and 5 give "Trazo 2 de 5".
 */
function strokeOf(stroke: number, count: number): string {
  return `Trazo ${stroke} de ${count}`;
}
