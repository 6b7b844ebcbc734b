/*
 * Holds the Spanish texts for the writing sheet, from its button and page view to the PDF export.
 * The texts for a sheet that can't be prepared and for a failed export are kept apart, as the
 * first asks for a connection and the second only for another try.
 */
import type { worksheetEn } from '../en/worksheet';
import type { MessagesLike } from '../message-tree';

export const worksheetEs: MessagesLike<typeof worksheetEn> = {
  button: 'Hoja de escritura',
  // The word leads the title, as in "水 · Hoja de escritura".
  title: (word) => `${word} · Hoja de escritura`,
  description:
    'Cada kanji o kana trazo a trazo, seguido de guías suaves para repasar y cuadros en blanco para practicar. Pellizca para hacer zoom y desplázate por las páginas. Exporta a PDF para imprimir o guardar.',
  writing: 'Orden de trazos y escritura',
  credit: 'Orden de trazos: KanjiVG (CC BY-SA 3.0)',
  zoomIn: 'Acercar',
  zoomOut: 'Alejar',
  // The number is printed as given, so it has to count from 1 for the first page to read "Página 1
  // de 3".
  page: (number, count) => `Página ${number} de ${count}`,
  preparing: 'Preparando tu hoja de escritura…',
  unavailable: 'Hoja de escritura no disponible',
  unavailableDetail:
    'No se pudo cargar el orden de trazos de todos los caracteres. Inténtalo de nuevo cuando tengas conexión.',
  retry: 'Reintentar',
  export: 'Exportar PDF',
  exporting: 'Creando PDF…',
  exportFailed: 'No se pudo exportar el PDF. Inténtalo de nuevo.',
};
