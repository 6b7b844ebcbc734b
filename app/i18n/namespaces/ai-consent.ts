import type { MessagesLike } from '../message-tree';

export const aiConsentEn = {};

export const aiConsentZh: MessagesLike<typeof aiConsentEn> = {};

export const aiConsentZhHant: MessagesLike<typeof aiConsentEn> = {};

export const aiConsentKo: MessagesLike<typeof aiConsentEn> = {};

export const aiConsentFr: MessagesLike<typeof aiConsentEn> = {};

export const aiConsentEs: MessagesLike<typeof aiConsentEn> = {};
