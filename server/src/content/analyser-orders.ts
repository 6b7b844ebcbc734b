import type { StoredJapaneseToken } from '@wendle/common';
import { answerOrders } from '../threads/answer-orders';
import { tokenizeJapanese } from './tokens';

answerOrders((text: string): Promise<StoredJapaneseToken[]> => tokenizeJapanese(text));
