/** What the user lets the other phone platform show; null where the system doesn't say. */
export interface IosDisplaySettings {
  status: number;
  alertStyle: number;
  allowsAlert: boolean | null;
  allowsDisplayOnLockScreen: boolean | null;
  allowsDisplayInNotificationCenter: boolean | null;
  allowsSound: boolean | null;
}

export type IosDisplayProblem = 'quiet' | 'hidden';

const PROVISIONAL = 3;
const NO_ALERTS = 0;

/** Android has no such settings. */
export const getIosDisplaySettings = async (): Promise<IosDisplaySettings | null> => null;

/** Why notifications that are allowed may still go unnoticed. */
export function iosDisplayProblem(settings: IosDisplaySettings | null): IosDisplayProblem | null {
  if (!settings) return null;
  if (settings.status === PROVISIONAL) return 'quiet';
  const silent = settings.alertStyle === NO_ALERTS || settings.allowsAlert === false;
  const nowhere =
    settings.allowsDisplayOnLockScreen === false && settings.allowsDisplayInNotificationCenter === false;
  return silent && nowhere ? 'hidden' : null;
}

export function describeIosDisplay(settings: IosDisplaySettings): string {
  const say = (value: boolean | null) => (value === null ? 'n/a' : value ? 'on' : 'off');
  return [
    `status=${settings.status}`,
    `alert=${settings.alertStyle}`,
    `allowsAlert=${say(settings.allowsAlert)}`,
    `lock=${say(settings.allowsDisplayOnLockScreen)}`,
    `center=${say(settings.allowsDisplayInNotificationCenter)}`,
    `sound=${say(settings.allowsSound)}`,
  ].join(' ');
}
