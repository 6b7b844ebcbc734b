import type { MessagesLike } from '../message-tree';

export const sentenceBuilderEn = {
  title: 'Sentence Builder',
  toolDetail: 'Pick a few words and get a natural Japanese sentence',
  gate: {
    title: 'Sign in to build sentences',
    detail: 'Your sentences are saved privately to your account.',
  },
};

export const sentenceBuilderZh: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderZhHant: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderKo: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderFr: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderEs: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;
