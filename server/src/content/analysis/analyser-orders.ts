import type { StoredJapaneseToken } from '@wendle/common';
import { answerOrders } from '../../threads/answer-orders';
import { tokenizeJapanese } from './tokenize-japanese';

answerOrders((text: string): Promise<StoredJapaneseToken[]> => tokenizeJapanese(text));
