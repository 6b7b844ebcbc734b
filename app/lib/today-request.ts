import type { PrimaryLanguageCode } from '@wendle/common';
import type { ContractInputs } from '@wendle/common/contract';
import { deviceLocalDate, deviceTimeZone } from './local-date';

export type TodayRequest = ContractInputs['app']['today']['get'] & { language: PrimaryLanguageCode };

/** Names the learner's day. The answer that was asked for at launch serves only the very same request. */
export const todayRequest = (language: PrimaryLanguageCode, localDate = deviceLocalDate()): TodayRequest => ({
  localDate,
  timeZone: deviceTimeZone(),
  language,
});
