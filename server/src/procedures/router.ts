import { mobile } from './mobile';
import { user } from './user';

export const router = {
  app: { mobile, user },
};
