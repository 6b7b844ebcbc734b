import type { PrimaryLanguageCode } from '../languages';

export type Level = 'N5' | 'N4' | 'N3' | 'N2' | 'N1';
export type Band = 'beginner' | 'intermediate' | 'advanced' | 'expert';
export type Language = PrimaryLanguageCode;
export type LocalizedTexts = Partial<Record<Language, string>>;
