import { queryOptions, useQuery } from '@tanstack/react-query';
import { canHaveStrokeData, STROKE_DATA_VERSION } from '@wendle/common';
import { useMemo } from 'react';
import { SITE_ORIGIN } from '@/lib/build-settings';
import { loadStrokeData } from './load-stroke-data';
import { prepareStrokes } from './prepare-strokes';
import { createStrokeCache, createStrokeFileBackend } from './stroke-cache';

const KEPT_MS = 1_800_000;

const strokeCache = createStrokeCache(createStrokeFileBackend());

const fetchStrokeData = (character: string, signal: AbortSignal) =>
  loadStrokeData(character, signal, { origin: SITE_ORIGIN, cache: strokeCache });

export const strokeDataQueryOptions = (character: string) =>
  queryOptions({
    queryKey: ['stroke-data', STROKE_DATA_VERSION, character],
    queryFn: ({ signal }) => fetchStrokeData(character, signal),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: KEPT_MS,
  });

/** The strokes of a character, ready to draw. */
export function useStrokeData(character: string) {
  const isDrawable = canHaveStrokeData(character);
  const { data, isPending, isError, isSuccess, refetch } = useQuery({
    ...strokeDataQueryOptions(character),
    enabled: isDrawable,
    retry: 1,
  });
  const strokes = useMemo(() => (data ? prepareStrokes(data) : []), [data]);
  return {
    strokes,
    loading: isDrawable && isPending,
    missing: !isDrawable || (isSuccess && strokes.length === 0),
    error: isError,
    retry: refetch,
  };
}
