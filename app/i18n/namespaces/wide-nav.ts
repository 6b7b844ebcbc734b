/*
 * Reserves a namespace without texts: the English object is empty, and each other language has its
 * own empty object.
 */
import type { MessagesLike } from '../message-tree';

export const wideNavEn = {};

export const wideNavZh: MessagesLike<typeof wideNavEn> = {};

export const wideNavZhHant: MessagesLike<typeof wideNavEn> = {};

export const wideNavKo: MessagesLike<typeof wideNavEn> = {};

export const wideNavFr: MessagesLike<typeof wideNavEn> = {};

export const wideNavEs: MessagesLike<typeof wideNavEn> = {};
