/*
 * Mounts the reader's sheets and the celebration, and joins them to the rest of the reader. It
 * holds no state: the open sheet, the word looked up and the segment compared live in
 * `interactions`, the voice in `article`. What it adds are the callbacks that must reach several
 * places, as a new voice goes to the article, the local profile and the saved one, and a quiz
 * result to the celebration, the progress and the query cache.
 */
import { useQueryClient } from '@tanstack/react-query';
import { ARTICLE_AUDIO_SPEAKER_IDS } from '@wendle/common';
import type { ArticleDetail } from '@wendle/common/contract';
import { CelebrationModal } from '@/components/features/celebration/celebration-modal';
import { CelebrationExtras } from '@/components/features/notifications/celebration-extras';
import { useSaveProfile } from '@/lib/profile-changes';
import { ArticleReaderSheets } from './sheets/article-reader-sheets';
import type { ArticleReader } from './use-article-reader';
import { articleDetailKeys } from './visit/article-detail-query';
import type { ReaderExtras } from './visit/use-reader-extras';
import { lookupComparisonWord } from './word/comparison-word';

interface ReaderOverlaysProps {
  /** The article's address in this reader. */
  slug: string;
  reader: ArticleReader;
  extras: ReaderExtras;
  detail: ArticleDetail;
}

/** Everything that lies over the reader for a moment. */
export function ReaderOverlays({ slug, reader, extras, detail }: ReaderOverlaysProps) {
  const client = useQueryClient();
  const saveProfile = useSaveProfile();
  const { article, audio, bookmarks, interactions, settings, signedIn } = reader;
  const { celebration } = extras;

  const { compareSegmentId } = interactions;
  // Undefined while nothing is compared, and also if the id is not among the segments. The sheets
  // then get an empty text, and looking up a word from the comparison does nothing.
  const compared = reader.segments.find(({ id }) => id === compareSegmentId);

  const selectVoice = (speakerId: string) => {
    // Searching the list turns a plain string into one of the known speaker ids for the type
    // checker; an unknown id ends here and changes nothing.
    const voice = ARTICLE_AUDIO_SPEAKER_IDS.find((id) => id === speakerId);
    if (!voice) return;
    article.setSpeakerId(voice);
    // The article has the new voice by now, so a guest's choice counts too; it just isn't written
    // to a profile.
    if (!signedIn) return;
    // A profile that isn't there yet stays as it is, instead of becoming an object with nothing
    // but a voice.
    reader.setProfile((profile) => profile && { ...profile, articleAudioSpeakerId: voice });
    // Nobody waits for this save, so the empty catch keeps a failure from turning into an
    // unhandled rejection.
    saveProfile({ articleAudioSpeakerId: voice }).catch(() => {});
  };
  // A lookup goes to the side panel only in a wide reader with no comparison open. After a quiz,
  // the query is invalidated besides marking the step locally, so that the cached article is
  // fetched again with what the server knows.
  return (
    <>
      <ArticleReaderSheets
        detail={detail}
        sheet={interactions.sheet}
        onCloseSheet={() => interactions.setSheet(null)}
        lookupTarget={interactions.lookupTarget}
        lookupInPanel={reader.area.wide && compareSegmentId === null}
        onCloseLookup={interactions.closeLookup}
        savedWords={bookmarks.savedWords}
        toggleWord={bookmarks.toggleWord}
        onBeforeSpeak={audio.pause}
        preferences={settings.preferences}
        onUpdatePreference={settings.update}
        onFuriganaChange={settings.setFurigana}
        speakerId={article.speakerId}
        onSelectVoice={selectVoice}
        voiceLocked={article.voiceLocked}
        onQuizSubmitted={(score) => {
          celebration.recordQuizScore(score);
          reader.markQuizDone();
          client.invalidateQueries({ queryKey: articleDetailKeys(slug) });
        }}
        compareSegmentId={compareSegmentId}
        compareText={compared?.text ?? ''}
        comparePlayback={reader.segmentPlayback.comparePlayback}
        onCloseCompare={interactions.closeCompare}
        onLookupWord={(_, word) => compared && lookupComparisonWord(interactions, compared, word)}
      />
      <CelebrationModal
        content={celebration.content}
        onClose={celebration.close}
        aside={<CelebrationExtras />}
      />
    </>
  );
}
