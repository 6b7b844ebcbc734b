/*
 * Joins one word to the state that its whole list shares. Whether it is saved or selected is
 * looked up by its text, its two audio statuses are asked of the state, and the handlers are
 * passed on unchanged.
 */
import type { TopicWord } from '@wendle/common/contract';
import { openWordPage } from '../open-topic';
import type { TopicWordsState } from './topic-page-state';
import { TopicWordRow } from './topic-word-row';

interface ListedWordProps {
  word: TopicWord;
  words: TopicWordsState;
  /**
   * Together with last and highlighted, this travels to the row in the rest spread.
   */
  first: boolean;
  last: boolean;
  highlighted?: boolean;
}

/** A word's row as the state of its list has it. */
export const ListedWord = ({ word, words, ...place }: ListedWordProps) => (
  <TopicWordRow
    {...place}
    word={word}
    saved={words.saved.has(word.text)}
    selecting={words.selecting}
    selected={words.selected.has(word.text)}
    wordStatus={words.wordStatus(word)}
    exampleStatus={words.exampleStatus(word)}
    onOpen={openWordPage}
    onToggleSelect={words.toggleSelect}
    onPicture={words.openPicture}
    onPlay={words.play}
    onPlayExample={words.playExample}
    onToggleSaved={words.toggleSaved}
  />
);
