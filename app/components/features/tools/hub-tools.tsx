/*
 * Reads the tool layout, derives the visible tool keys from it and hands them to the shelf; the
 * keys are recomputed when the layout changes, not on each render.
 */
import { useMemo } from 'react';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useToolLayout, visibleToolKeys } from './tool-layout';
import { ToolShelf } from './tool-shelf';
import { useOpenDictionaryTool } from './use-open-dictionary-tool';

/** The tools as the learner has arranged them. */
export function HubTools() {
  const { layout } = useToolLayout();
  const keys = useMemo(() => visibleToolKeys(layout), [layout]);
  return <ToolShelf keys={keys} onOpen={useStableCallback(useOpenDictionaryTool())} />;
}
