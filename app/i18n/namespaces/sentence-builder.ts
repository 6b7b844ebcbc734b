import type { MessagesLike } from '../message-tree';

export const sentenceBuilderEn = {};

export const sentenceBuilderZh: MessagesLike<typeof sentenceBuilderEn> = {};

export const sentenceBuilderZhHant: MessagesLike<typeof sentenceBuilderEn> = {};

export const sentenceBuilderKo: MessagesLike<typeof sentenceBuilderEn> = {};

export const sentenceBuilderFr: MessagesLike<typeof sentenceBuilderEn> = {};

export const sentenceBuilderEs: MessagesLike<typeof sentenceBuilderEn> = {};
