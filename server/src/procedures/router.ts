import { achievements } from './achievements';
import { article } from './article';
import { audioGenerator } from './audio-generator';
import { blog } from './blog';
import { bookmark } from './bookmark';
import { common } from './common';
import { feedback } from './feedback';
import { furigana } from './furigana';
import { procedures } from './implement';
import { kana } from './kana';
import { learning } from './learning';
import { jlptTest } from './level-test';
import { mobile } from './mobile';
import { search } from './search';
import { sentenceBuilder } from './sentence-builder';
import { speech } from './speech';
import { today } from './today';
import { translationComparison } from './translation-comparison';
import { typing } from './typing';
import { user } from './user';
import { vocabulary } from './vocabulary';

export const router = procedures.router({
  app: {
    achievements,
    article,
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
