import { getMessages } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { whenCodeIsMissing } from '@/platform/later-code';

/** A browser's page may lose its server before all of its code is here. */
export function installMissingCodeAlert(): void {
  whenCodeIsMissing((retry) => {
    const { auth, search } = getMessages();
    const { title, action } = auth.startupRetry;
    showAlert(title, search.errorDetail, [{ text: action, onPress: retry }]);
  });
}
