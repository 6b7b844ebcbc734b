import { type } from '@orpc/contract';
import { searchOverviewSchema, searchSectionSchema } from '../schemas/search';
import { get } from './procedure';
import type { SearchOverview, SearchSection } from './records';

export const search = {
  overview: get.input(searchOverviewSchema).output(type<SearchOverview>()),
  section: get.input(searchSectionSchema).output(type<SearchSection>()),
};
