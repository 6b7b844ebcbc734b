import { fontFamilies } from '@/components/shared/text/font-families';

/** For figures and romaji, which then keep their width. */
export const MONO = { fontFamily: fontFamilies.mono };
