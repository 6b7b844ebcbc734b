import type { Messages } from '../en';

export const blog: Messages['blog'] = {
  list: {
    loading: 'Cargando entradas del blog',
    loadFailed: 'No se pudo cargar el blog',
    loadFailedDetail: 'Comprueba tu conexión o desliza hacia abajo para recargar.',
    retry: 'Reintentar',
    empty: 'Aún no hay entradas en el blog',
    emptyDetail: 'Las entradas nuevas aparecen aquí en cuanto se publican.',
    end: 'Llegaste al final',
  },
  card: {
    minutes: (minutes) => `${minutes} min de lectura`,
    label: (title, category, minutes) =>
      category ? `${title}, ${category}, ${minutes} min de lectura` : `${title}, ${minutes} min de lectura`,
  },
  post: {
    title: 'Blog',
    draft: 'Borrador',
    loading: 'Cargando la entrada',
    notFound: 'Esta entrada no está disponible',
    notFoundDetail: 'Puede que se haya retirado o cambiado de lugar.',
    loadFailed: 'No se pudo cargar la entrada',
    loadFailedDetail: 'Comprueba tu conexión e inténtalo de nuevo.',
    retry: 'Reintentar',
    published: (date) => `Publicado el ${date}`,
    updated: (date) => `Actualizado el ${date}`,
    readingTime: (minutes) => `${minutes} min de lectura`,
    views: (count) => `${count} ${String(count) === '1' ? 'lectura' : 'lecturas'}`,
    relatedVocabulary: 'Palabras de este artículo',
    relatedVocabularyHint: 'Toca una palabra para consultarla',
    questions: 'Preguntas',
    collection: 'Más sobre este tema',
    previous: 'Anterior',
    next: 'Siguiente',
    moreToRead: 'Más lecturas',
    share: 'Compartir artículo',
  },
  document: {
    lookUp: (term) => `Consultar ${term}`,
    openArticle: (text) => `Abrir artículo ${text}`,
    openLink: (text) => `Abrir enlace ${text}`,
    table: 'Tabla, desplázate a los lados para ver más',
  },
  embed: {
    playSentence: 'Reproducir esta oración',
    playVideo: (title) => `Reproducir video: ${title}`,
    youtube: 'YouTube',
    watchOnYoutube: (title) => `Ver en YouTube: ${title}`,
  },
};
