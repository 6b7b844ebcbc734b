/*
 * Supplies the title and one-line description of the typing practice tool, with the other five
 * languages sharing the one English object by reference.
 */
import type { MessagesLike } from '../message-tree';

export const typingEn = {
  title: 'Typing practice',
  toolDetail: 'Type JLPT words in romaji or with a Japanese keyboard',
};

export const typingZh: MessagesLike<typeof typingEn> = typingEn;

export const typingZhHant: MessagesLike<typeof typingEn> = typingEn;

export const typingKo: MessagesLike<typeof typingEn> = typingEn;

export const typingFr: MessagesLike<typeof typingEn> = typingEn;

export const typingEs: MessagesLike<typeof typingEn> = typingEn;
