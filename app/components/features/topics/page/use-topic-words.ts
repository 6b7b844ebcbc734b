import type { TopicDetail, TopicWord } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { useMemo, useState } from 'react';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useLearningState } from '../../learning/learning-state';
import { useSavedWords } from '../../learning/saved';
import { type BandFilter, filterTopicWords, topicPictureWords, topicWordDefinition } from '../topic-words';
import type { TopicWordsState } from './topic-page-state';

export function useTopicWords({ slug, words }: Pick<TopicDetail, 'slug' | 'words'>): TopicWordsState {
  const { toggleWordBookmark } = useLearningState();
  const saved = useSavedWords();
  const speech = useSpeech();
  const [band, setBand] = useState<BandFilter>('all');
  const [selecting, setSelecting] = useState(false);
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set());
  const [viewer, setViewer] = useState<number | null>(null);
  const shown = useMemo(() => filterTopicWords(words, band), [words, band]);
  const pictureWords = useMemo(() => topicPictureWords(words), [words]);

  const wordClip = ({ text }: TopicWord) => `topic-word:${slug}:${text}`;
  const exampleClip = ({ text }: TopicWord) => `topic-example:${slug}:${text}`;
  const lineClip = (key: string) => `topic:${slug}:${key}`;
  const sentence = (ja: string, reading: string) => ({
    kind: 'text' as const,
    text: ja,
    ...(reading && { reading }),
  });

  return {
    band,
    setBand,
    shown,
    saved,
    selecting,
    setSelecting: (on) => {
      setSelecting(on);
      if (!on) setSelected(new Set());
    },
    selected,
    setSelected: (texts) => setSelected(new Set(texts)),
    toggleSelect: useStableCallback(({ text }) => {
      const next = new Set(selected);
      if (!next.delete(text)) next.add(text);
      setSelected(next);
    }),
    viewer,
    setViewer,
    pictureWords,
    openPicture: useStableCallback(({ text }) => {
      const index = pictureWords.findIndex((word) => word.text === text);
      if (index !== -1) setViewer(index);
    }),
    play: useStableCallback((word) => {
      speech.toggle(wordClip(word), speechRequestForText(word.text, word.reading), word.audioUrl);
    }),
    playExample: useStableCallback((word) => {
      const { example } = word;
      if (example) speech.toggle(exampleClip(word), sentence(example.ja, example.reading));
    }),
    toggleSaved: useStableCallback(async (word) => {
      const { text, reading, audioUrl, vocabularyId } = word;
      const details = {
        reading,
        definitionEn: topicWordDefinition(word),
        audioUrl,
        sourceVocabularyId: vocabularyId,
      };
      const isSaved = await toggleWordBookmark(text, details, saved.has(text));
      if (isSaved === null) return;
      const texts = getMessages().vocabulary.detail;
      appToast.success(isSaved ? texts.saved : texts.removed);
    }),
    player: {
      play: (key, ja, reading) => speech.toggle(lineClip(key), sentence(ja, reading)),
      statusOf: (key) => speech.statusOf(lineClip(key)),
    },
    wordStatus: (word) => speech.statusOf(wordClip(word)),
    exampleStatus: (word) => speech.statusOf(exampleClip(word)),
  };
}
