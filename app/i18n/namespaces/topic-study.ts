import type { MessagesLike } from '../message-tree';

export const topicStudyEn = {};

export const topicStudyZh: MessagesLike<typeof topicStudyEn> = {};

export const topicStudyZhHant: MessagesLike<typeof topicStudyEn> = {};

export const topicStudyKo: MessagesLike<typeof topicStudyEn> = {};

export const topicStudyFr: MessagesLike<typeof topicStudyEn> = {};

export const topicStudyEs: MessagesLike<typeof topicStudyEn> = {};
