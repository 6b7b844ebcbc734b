import { article } from './article';
import { common } from './common';
import { learning } from './learning';
import { mobile } from './mobile';
import { today } from './today';
import { user } from './user';

export const router = {
  app: { article, learning, mobile, today, user },
  common,
};
