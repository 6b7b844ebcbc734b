import { z } from 'zod';
import { trimmedText } from '../../schemas/text';

/** The usage quota under which diagnoses count. */
export const TRANSLATION_DIAGNOSIS_QUOTA_KEY = 'translation_diagnosis';
export const TRANSLATION_DIAGNOSIS_MONTHLY_LIMIT = 1000;
/** The version of the instructions that a diagnosis follows. */
export const TRANSLATION_DIAGNOSIS_PROMPT_VERSION = 'v1';

/** One finding about a learner's translation, with the passages that it concerns. */
export const translationDiagnosisIssueSchema = z.object({
  category: z.enum(['meaning', 'omission', 'addition', 'word_choice', 'grammar', 'tone', 'naturalness']),
  severity: z.enum(['minor', 'major']),
  sourceExcerpt: trimmedText(0, 160).optional(),
  userExcerpt: trimmedText(0, 240).optional(),
  explanation: trimmedText(1, 600),
  suggestion: trimmedText(1, 600),
});

export type TranslationDiagnosisIssue = z.infer<typeof translationDiagnosisIssueSchema>;

export const translationDiagnosisSchema = z.object({
  verdict: z.enum(['accurate', 'mostly_accurate', 'needs_revision']),
  summary: trimmedText(1, 600),
  strengths: z.array(trimmedText(1, 300)).max(3),
  issues: z.array(translationDiagnosisIssueSchema).max(5),
  referenceNote: trimmedText(0, 600).optional(),
});

export type TranslationDiagnosis = z.infer<typeof translationDiagnosisSchema>;
