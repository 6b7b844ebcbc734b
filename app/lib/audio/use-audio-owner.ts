import { useEffect, useEffectEvent, useId } from 'react';
import { type AudioOwnerCallbacks, audioController, type PlayerStatus } from './audio-controller';

/** An id under which the component may use the player for as long as it is shown. */
export function useAudioOwner(kind: string, callbacks: AudioOwnerCallbacks = {}): string {
  const owner = `${kind}:${useId()}`;
  const onPreempt = useEffectEvent(() => callbacks.onPreempt?.());
  const onStatus = useEffectEvent((status: PlayerStatus) => callbacks.onStatus?.(status));
  const onEnd = useEffectEvent(() => callbacks.onEnd?.());
  useEffect(() => {
    audioController.register(owner, { onPreempt, onStatus, onEnd });
    return () => audioController.unregister(owner);
  }, [owner]);
  return owner;
}
