import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type AiTool, acceptAi, aiConsent, hasAiConsent } from './ai-consent';
import { AiConsentSheet } from './ai-consent-sheet';

export interface AiConsentGate {
  /** Runs the action at once where the learner has agreed, else once he does. */
  run: (action: () => void) => void;
  /** Belongs at the end of the screen. */
  sheet: ReactNode;
  asking: boolean;
}

/** Nothing that a learner enters leaves the app through this tool before he agrees. */
export function useAiConsentGate(tool: AiTool): AiConsentGate {
  const [asking, setAsking] = useState(false);
  const pending = useRef<(() => void) | null>(null);
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    aiConsent.load();
    return () => {
      mounted.current = false;
    };
  }, []);

  const answer = (accepted: boolean) => {
    const action = pending.current;
    pending.current = null;
    if (accepted) acceptAi(tool);
    setAsking(false);
    if (accepted) action?.();
  };

  return {
    async run(action) {
      if (hasAiConsent(tool)) return action();
      await aiConsent.load();
      if (!mounted.current) return;
      if (hasAiConsent(tool)) return action();
      pending.current = action;
      setAsking(true);
    },
    sheet: (
      <AiConsentSheet
        tool={tool}
        visible={asking}
        onAccept={() => answer(true)}
        onDecline={() => answer(false)}
      />
    ),
    asking,
  };
}
