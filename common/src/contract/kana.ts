/*
 * Declares the call that fetches a kana's sound and example words.
 */
import { type } from '@orpc/contract';
import { kanaDetailSchema } from '../schemas/kana';
import { get } from './procedure';
import type { KanaDetailResult } from './records';

export const kana = {
  detail: get.input(kanaDetailSchema).output(type<KanaDetailResult>()),
};
