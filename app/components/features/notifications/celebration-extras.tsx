import { ReminderOptInCard } from './reminder-opt-in-card';

/** What follows the figures of a celebration. */
export const CelebrationExtras = () => <ReminderOptInCard className="w-full" />;
