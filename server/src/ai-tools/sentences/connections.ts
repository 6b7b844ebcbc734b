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

/** By turns. Beginners know both: what is added shouldn't be harder than what was asked for. */
export const THEN: readonly Connection[] = [
  connection('それから', 'after that, ', '然后', '然後', '그다음에 ', 'ensuite, ', 'después '),
  connection('そして', 'then ', '接着', '接著', '그리고 ', 'puis ', 'luego '),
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
