import type { InferContractRouterInputs, InferContractRouterOutputs } from '@orpc/contract';
import { achievements } from './achievements';
import { article } from './article';
import { audioGenerator } from './audio-generator';
import { blog } from './blog';
import { bookmark } from './bookmark';
import { feedback } from './feedback';
import { furigana } from './furigana';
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

/** What the app asks of its server. The server builds on it; the app imports only its type. */
export const contract = {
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
};

export type Contract = typeof contract;

/** What the app may send, by procedure path: `ContractInputs['app']['article']['list']`. */
export type ContractInputs = InferContractRouterInputs<Contract>;

/** What the server answers, by procedure path. */
export type ContractAnswers = InferContractRouterOutputs<Contract>;

export type * from './records';
