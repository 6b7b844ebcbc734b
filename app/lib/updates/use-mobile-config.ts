import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { MobileConfig } from '@wendle/common/contract';
import { useMemo } from 'react';
import { APP_BUILD, APP_VERSION } from '../client-metadata';
import { mobileRpc } from '../mobile-rpc';
import { type AppUpdateState, evaluateAppUpdate } from './evaluate-app-update';
import { parseMobileConfig } from './parse-mobile-config';

/** What the server says to every app, whoever uses it. */
export const useMobileConfig = (): UseQueryResult<MobileConfig> =>
  useQuery({
    queryKey: ['mobile-config'],
    queryFn: async ({ signal }) =>
      parseMobileConfig(await mobileRpc.app.mobile.config(undefined, { signal })),
  });

export function useAppUpdateState(): AppUpdateState {
  const { data } = useMobileConfig();
  return useMemo(() => evaluateAppUpdate(data, APP_VERSION, undefined, APP_BUILD), [data]);
}
