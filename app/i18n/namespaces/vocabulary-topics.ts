import type { MessagesLike } from '../message-tree';

export const vocabularyTopicsEn = {};

export const vocabularyTopicsZh: MessagesLike<typeof vocabularyTopicsEn> = {};

export const vocabularyTopicsZhHant: MessagesLike<typeof vocabularyTopicsEn> = {};

export const vocabularyTopicsKo: MessagesLike<typeof vocabularyTopicsEn> = {};

export const vocabularyTopicsFr: MessagesLike<typeof vocabularyTopicsEn> = {};

export const vocabularyTopicsEs: MessagesLike<typeof vocabularyTopicsEn> = {};
