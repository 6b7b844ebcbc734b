import type { MessagesLike } from '../message-tree';

export const levelGrowthEn = {};

export const levelGrowthZh: MessagesLike<typeof levelGrowthEn> = {};

export const levelGrowthZhHant: MessagesLike<typeof levelGrowthEn> = {};

export const levelGrowthKo: MessagesLike<typeof levelGrowthEn> = {};

export const levelGrowthFr: MessagesLike<typeof levelGrowthEn> = {};

export const levelGrowthEs: MessagesLike<typeof levelGrowthEn> = {};
