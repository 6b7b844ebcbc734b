import { article } from './article';
import { blog } from './blog';
import { bookmark } from './bookmark';
import { common } from './common';
import { learning } from './learning';
import { mobile } from './mobile';
import { today } from './today';
import { user } from './user';

export const router = {
  app: { article, blog, bookmark, learning, mobile, today, user },
  common,
};
