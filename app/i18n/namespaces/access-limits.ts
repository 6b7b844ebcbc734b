import type { MessagesLike } from '../message-tree';

export const accessLimitsEn = {};

export const accessLimitsZh: MessagesLike<typeof accessLimitsEn> = {};

export const accessLimitsZhHant: MessagesLike<typeof accessLimitsEn> = {};

export const accessLimitsKo: MessagesLike<typeof accessLimitsEn> = {};

export const accessLimitsFr: MessagesLike<typeof accessLimitsEn> = {};

export const accessLimitsEs: MessagesLike<typeof accessLimitsEn> = {};
