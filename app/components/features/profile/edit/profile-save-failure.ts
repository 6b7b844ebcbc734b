import { diagnosticError, failureParts } from '@/lib/diagnostics';
import { reportError } from '@/lib/error-reporting';

export type ProfileSaveStage = 'upload' | 'update';

/** One line that tells how far a save came, without anything personal. */
export function profileSaveDiagnostic(stage: ProfileSaveStage, thrown: unknown): Error {
  const { name, message, code, status, stack } = failureParts(thrown);
  const cause = code === undefined ? '' : ` [${code}${status ? ` ${status}` : ''}]`;
  return diagnosticError(name, `profile.save stage=${stage}${cause}: ${message}`, stack);
}

export const reportProfileSaveFailure = (stage: ProfileSaveStage, thrown: unknown): void =>
  reportError(profileSaveDiagnostic(stage, thrown), { source: 'app.profile' });
