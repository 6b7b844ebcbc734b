/*
 * Stacks the side rail of the wide home: streak, recommendations, statistics and word review. Only
 * the streak needs the plan; the other sections take no data from here, so they show while the
 * plan is still absent.
 */
import type { TodayPlan } from '@wendle/common/contract';
import { SideSection } from '@/components/shared/layout/web-columns';
import { useT } from '@/i18n';
import { TodayHeader } from '../today-header';
import { RecommendSection } from './recommend-section';
import { StatisticsSection } from './statistics-section';
import { WordReviewSection } from './word-review-section';

interface HomeSidebarProps {
  /**
   * Null leaves out the whole streak section, its title included, rather than showing an empty
   * one.
   */
  plan: TodayPlan | null;
  onEditGoal: () => void;
  onChooseLevel: () => void;
}

/** Keeps a learner's standing in view beside the reading. */
export function HomeSidebar({ plan, onEditGoal, onChooseLevel }: HomeSidebarProps) {
  const { streak } = useT().widePages.home;
  return (
    <>
      {plan && (
        <SideSection title={streak}>
          <TodayHeader plan={plan} onEditGoal={onEditGoal} />
        </SideSection>
      )}
      <RecommendSection onChooseLevel={onChooseLevel} />
      <StatisticsSection />
      <WordReviewSection />
    </>
  );
}
