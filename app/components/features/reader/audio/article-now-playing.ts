import { site } from '@wendle/common';
import type { ArticleDetail } from '@wendle/common/contract';
import { getResizedImageUrl } from '@/components/shared/picture/image-urls';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import type { NowPlaying } from '@/lib/audio/audio-controller';
import { japaneseTitle } from '../header/japanese-title';

const ARTWORK_WIDTH = 640;

/** What the lock screen says of an article. */
export function articleNowPlaying(detail: ArticleDetail): NowPlaying {
  const { article, version } = detail;
  const level = jlptLabel(version.jlptLevel);
  const cover = article.coverImageUrl?.trim() ?? '';
  return {
    title: japaneseTitle(detail),
    artist: level ? `${level} · ${site.name}` : site.name,
    ...(/^https?:\/\//i.test(cover) && { artworkUrl: getResizedImageUrl(cover, ARTWORK_WIDTH) }),
  };
}
