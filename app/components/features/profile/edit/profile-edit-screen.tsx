import { goBack } from '@/components/shared/layout/go-back';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useT } from '@/i18n';
import { OwnListGate } from '../../learning/articles/own-list-gate';
import { ProfileEditForm } from './profile-edit-form';

export function ProfileEditScreen() {
  const { title, subtitle } = useT().profile.edit;
  return (
    <StackScreen title={title} subtitle={subtitle} scroll={false}>
      <ProfileEditPanel onSaved={goBack} />
    </StackScreen>
  );
}

/** The form without a screen around it, for a page that stays open after a save. */
export function ProfileEditPanel({ onSaved }: { onSaved?: () => void }) {
  const { gateTitle, gateDetail } = useT().profile.edit;
  return (
    <OwnListGate texts={{ title: gateTitle, detail: gateDetail }} icon="person-outline">
      <ProfileEditForm onSaved={onSaved} />
    </OwnListGate>
  );
}
