export type * from './account-records';
export type * from './article-records';
export type * from './blog-records';
export type * from './primitives';
export type * from './today-records';
export type * from './word-records';
