/*
 * Asks for the account password before deletion and passes it on as typed. It makes no request and
 * checks nothing itself: useDeleteAccount supplies the props, warns about an empty password and
 * closes the drawer before it starts the deletion.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useT } from '@/i18n';
import { SettingsDrawer } from '../settings-drawer';
import { PasswordField } from './password-field';

export interface PasswordPrompt {
  visible: boolean;
  onClose: () => void;
  /**
   * May receive an empty string, as the button stays enabled without input.
   */
  onSubmit: (password: string) => void;
}

export function DeletePasswordDrawer({ visible, onClose, onSubmit }: PasswordPrompt) {
  const { deleteAccount, password: texts } = useT().settings;
  const [password, setPassword] = useState('');
  useEffect(() => {
    // Hiding the drawer erases the password, also after submitting, so a rejected one must be
    // typed again.
    if (!visible) setPassword('');
  }, [visible]);
  return (
    <SettingsDrawer
      title={deleteAccount.passwordTitle}
      subtitle={deleteAccount.passwordDetail}
      visible={visible}
      onClose={onClose}
      height={360}
    >
      <View className="gap-4">
        <PasswordField
          kind="current"
          label={texts.current}
          placeholder={texts.currentPlaceholder}
          value={password}
          onChange={setPassword}
        />
        <ChunkyButton
          size="lg"
          variant="ink"
          icon="trash"
          label={deleteAccount.deleteForever}
          onPress={() => onSubmit(password)}
        />
      </View>
    </SettingsDrawer>
  );
}
