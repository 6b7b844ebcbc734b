/*
 * Keeps a second namespace that has no texts yet: six separate empty objects, the five
 * translations typed after the English one.
 */
import type { MessagesLike } from '../message-tree';

export const widePagesEn = {};

export const widePagesZh: MessagesLike<typeof widePagesEn> = {};

export const widePagesZhHant: MessagesLike<typeof widePagesEn> = {};

export const widePagesKo: MessagesLike<typeof widePagesEn> = {};

export const widePagesFr: MessagesLike<typeof widePagesEn> = {};

export const widePagesEs: MessagesLike<typeof widePagesEn> = {};
