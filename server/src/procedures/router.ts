import {
  audioGenerator,
  furigana,
  segmentComparison,
  sentenceBuilder,
  translationComparison,
} from './ai-tools';
import { article } from './article';
import { blog } from './blog';
import { bookmark } from './bookmark';
import { common } from './common';
import { feedback } from './feedback';
import { procedures } from './implement';
import { kana } from './kana';
import { learning } from './learning';
import { jlptTest } from './level-test';
import { mobile } from './mobile';
import { search } from './search';
import { speech } from './speech';
import { today } from './today';
import { typing } from './typing';
import { user } from './user';
import { vocabulary } from './vocabulary';

export const router = procedures.router({
  app: {
    article: { ...article, ...segmentComparison },
    audioGenerator,
    blog,
    bookmark,
    feedback,
    furigana,
    jlptTest,
    kana,
    learning,
    mobile,
    search,
    sentenceBuilder,
    speech,
    today,
    translationComparison,
    typing,
    user,
    vocabulary,
  },
  common,
});
