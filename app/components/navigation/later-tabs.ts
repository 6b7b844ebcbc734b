import { laterScreen } from './later-screen';

/** The main pages on which the app doesn't start. */
export const VocabularyTab = laterScreen((screens) => screens.VocabularyScreen);
export const ProfileTab = laterScreen((screens) => screens.ProfileScreen);
export const ArticleLibraryWideTab = laterScreen((screens) => screens.ArticleLibraryWidePage);
export const BlogWideTab = laterScreen((screens) => screens.BlogWidePage);
