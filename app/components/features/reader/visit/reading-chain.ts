import { firstParameter } from '@/lib/first-parameter';

/** How many articles in a row the count goes up to. */
export const MAX_CHAIN = 999;

/** The place of an article in a run of next articles, from the route's parameter. */
export function chainFromParam(param: string | string[] | undefined): number {
  const chain = Number.parseInt(firstParameter(param) ?? '', 10);
  return chain >= 1 ? Math.min(chain, MAX_CHAIN) : 1;
}

export const nextChainParam = (chain: number): string => String(Math.min(chain + 1, MAX_CHAIN));
