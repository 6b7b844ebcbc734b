import { router } from 'expo-router';
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useT } from '@/i18n';
import { AfterFirstDraw } from './after-first-draw';
import { rememberArticleCover } from './header/known-covers';
import { PhoneReader } from './phone-reader';
import { ReaderOverlays } from './reader-overlays';
import { useArticleReader } from './use-article-reader';
import { useReaderExtras } from './visit/use-reader-extras';
import { WideReader } from './wide/wide-reader';

/** The reader itself. It stays while the learner goes from one level of a story to another. */
export function ArticleReaderContent({ slug }: { slug: string }) {
  const reader = useArticleReader(slug);
  const { audio, bookmarks, interactions, area } = reader;
  const { detail } = reader.article;
  const { sheet, closeLookup } = interactions;
  const text = useT().wideNav;

  const isOnTop = useScreenFocused() && detail !== null && sheet === null;
  useKeyCommands(
    [
      { input: 'space', title: text.keyPlayPause, onPress: audio.toggleArticle },
      { input: 'left', title: text.keyPrevious, onPress: () => audio.skipSegment(-1) },
      { input: 'right', title: text.keyNext, onPress: () => audio.skipSegment(1) },
      { input: 'escape', title: text.keyCloseWord, onPress: closeLookup },
      { input: 's', modifiers: ['command'], title: text.keySave, onPress: bookmarks.toggleArticle },
    ],
    { enabled: isOnTop },
  );

  const extras = useReaderExtras(reader);
  if (!detail) return null;

  const Layout = area.wide ? WideReader : PhoneReader;
  const switchVersion = (versionSlug: string) => {
    const { coverImageUrl } = detail.article;
    if (coverImageUrl) rememberArticleCover(versionSlug, coverImageUrl);
    router.setParams({ id: versionSlug });
  };
  return (
    <>
      <Layout reader={reader} extras={extras} detail={detail} onSwitchVersion={switchVersion} />
      <AfterFirstDraw>
        <ReaderOverlays slug={slug} reader={reader} extras={extras} detail={detail} />
      </AfterFirstDraw>
    </>
  );
}
