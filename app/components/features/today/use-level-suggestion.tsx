import type { LevelSuggestion, TodayPlan, TodayTask } from '@wendle/common/contract';
import { type ReactElement, useEffect, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { useAuthState } from '@/lib/auth-state';
import { trackToday } from '@/lib/track-today';
import { type LevelUpMoment, LevelUpSheet } from './level-up-sheet';
import type { LevelChoice } from './use-level-choice';

interface LevelSuggestionInputs {
  plan: TodayPlan | undefined;
  /** The plan is the server's answer, not one that was kept. */
  live: boolean;
  surface: 'today_tab';
  levelChoice: LevelChoice;
  openTask: (task: TodayTask) => void;
  refetch: () => Promise<{ data: TodayPlan | undefined }>;
}

export interface LevelSuggestionState {
  /** Null once it is hidden. */
  suggestion: LevelSuggestion | null;
  accept: () => void;
  dismiss: () => void;
  saving: boolean;
  sheet: ReactElement;
}

/** The cards that the learner has put aside in this run. */
const hiddenCards = new Set<string>();

/** The plan's proposal to change the level, and what becomes of it. */
export function useLevelSuggestion({
  plan,
  live,
  surface,
  levelChoice,
  openTask,
  refetch,
}: LevelSuggestionInputs): LevelSuggestionState {
  const texts = useT().levelGrowth;
  const { saveLevel, restoreLevel, saving } = levelChoice;
  const [moment, setMoment] = useState<LevelUpMoment | null>(null);
  const [, redraw] = useState(0);

  const planned = plan?.levelSuggestion;
  const cardKey = planned ? `${plan.localDate}:${planned.kind}:${planned.dismissKey}` : '';
  const ownCardKey = `${useAuthState().user?.id}:${cardKey}`;
  const suggestion = planned && !hiddenCards.has(ownCardKey) ? planned : null;
  const hide = () => {
    hiddenCards.add(ownCardKey);
    redraw((count) => count + 1);
  };
  const track = (action: 'shown' | 'dismissed' | 'accepted', once = true) => {
    if (!plan || !planned) return undefined;
    const { kind, from, to, dismissKey } = planned;
    const event = `level_event_${action}` as const;
    const details = { localDate: plan.localDate, surface, kind, from, to, dismissKey };
    return trackToday({ event, ...details }, once ? `${event}:${cardKey}` : undefined);
  };

  const shown = live && suggestion !== null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each card is told of once
  useEffect(() => {
    if (shown) track('shown');
  }, [shown, cardKey]);

  const dismiss = async () => {
    if (!suggestion) return;
    hide();
    appToast.info(texts.hidden);
    await track('dismissed', false);
    // What the suggestion stood for is part of the day again.
    refetch();
  };

  const accept = async () => {
    if (!plan || !suggestion) return;
    track('accepted');
    const { kind, to, basis, challengeArticleId } = suggestion;
    const from = suggestion.from ?? undefined;
    if (kind === 'challenge') {
      const task =
        findArticle(plan, ({ target }) => target.articleId === challengeArticleId) ??
        findArticle(plan, ({ target }) => target.jlptLevel === to);
      if (task) openTask(task);
    } else if (kind === 'suggest_down') {
      saveLevel(to, { source: 'suggestion', message: 'switched', undoTo: from });
    } else if (kind === 'confirm_inferred') {
      saveLevel(to, { source: 'inferred_confirm' });
    } else if ((await saveLevel(to, { source: 'suggestion', message: 'none' })) && from) {
      hide();
      const { articlesRead, quizCount, averageAccuracy } = basis;
      setMoment({ from, to, articlesRead, averageAccuracy: quizCount > 0 ? averageAccuracy : null });
    }
  };

  const undo = async () => {
    if (!moment || !(await restoreLevel(moment.from, 'undo'))) return;
    setMoment(null);
    appToast.success(texts.undone(jlptLabel(moment.from)));
  };
  const read = async (sheetGone: Promise<void>) => {
    const level = moment?.to;
    const [{ data }] = await Promise.all([refetch(), sheetGone]);
    const task = data && findArticle(data, ({ target }) => target.jlptLevel === level);
    if (task) openTask(task);
  };

  return {
    suggestion,
    accept,
    dismiss,
    saving,
    sheet: (
      <LevelUpSheet
        moment={moment}
        saving={saving}
        onRead={read}
        onUndo={undo}
        onClose={() => setMoment(null)}
      />
    ),
  };
}

type TodayArticleTask = Extract<TodayTask, { type: 'today_article' }>;

const findArticle = ({ tasks }: TodayPlan, matches: (task: TodayArticleTask) => boolean) =>
  tasks.filter((task) => task.type === 'today_article').find(matches);
