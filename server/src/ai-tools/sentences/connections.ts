import { fromCells, type Translations } from '../../content/translations';

/** A word that leads over from one sentence to the next. */
export interface Connection {
  ja: string;
  said: Translations;
}

function connection(ja: string, ...texts: readonly string[]): Connection {
  return { ja, said: fromCells(texts) };
}

export const BUT = connection('でも', 'but ', '但是', '但是', '하지만 ', 'mais ', 'pero ');

/** In the order in which they are used up. */
export const THEN: readonly Connection[] = [
  connection('それから', 'after that, ', '然后', '然後', '그다음에 ', 'ensuite, ', 'después '),
  connection('次に', 'next, ', '接着', '接著', '다음으로 ', 'puis ', 'luego '),
  connection('その後', 'later ', '后来', '後來', '그 후에 ', 'plus tard, ', 'más tarde '),
];

export const AT_LAST = connection(
  '最後に',
  'finally, ',
  '最后',
  '最後',
  '마지막으로 ',
  'enfin, ',
  'por último, ',
);
