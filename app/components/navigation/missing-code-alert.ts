import { getMessages } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { whenCodeIsMissing } from '@/platform/later-code';
import { unreachableTexts } from './unreachable-texts';

/** A browser's page may lose its server before all of its code is here. */
export function installMissingCodeAlert(): void {
  whenCodeIsMissing(({ retry, giveUp }) => {
    const messages = getMessages();
    const { title, detail, actionLabel } = unreachableTexts(messages);
    showAlert(title, detail, [
      { text: messages.common.close, style: 'cancel', onPress: giveUp },
      { text: actionLabel, onPress: retry },
    ]);
  });
}
