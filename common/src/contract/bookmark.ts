/*
 * Declares the calls that save or unsave articles and words and list what is saved. A toggle
 * answers with a bookmarked flag, so the caller can show the server's state instead of guessing
 * it.
 */
import { type } from '@orpc/contract';
import {
  listArticleBookmarksSchema,
  listVocabularyBookmarksSchema,
  toggleArticleBookmarkSchema,
  toggleVocabularyBookmarkSchema,
} from '../schemas/bookmark';
import { get, post } from './procedure';
import type { FavoriteArticle, SavedWordPage } from './records';

export const bookmark = {
  toggleArticle: post.input(toggleArticleBookmarkSchema).output(type<{ bookmarked: boolean }>()),
  toggleVocabulary: post.input(toggleVocabularyBookmarkSchema).output(type<{ bookmarked: boolean }>()),
  listArticles: get
    .input(listArticleBookmarksSchema)
    .output(type<{ items: FavoriteArticle[]; totalPages: number }>()),
  listVocabulary: post.input(listVocabularyBookmarksSchema).output(type<SavedWordPage>()),
};
