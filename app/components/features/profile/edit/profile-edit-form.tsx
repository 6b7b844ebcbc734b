import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { TextField } from '@/components/shared/field/text-field';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { StackColumn } from '@/components/shared/layout/stack-screen-layout';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useProfile } from '@/lib/use-profile';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ProfileAvatarPicker } from './profile-avatar-picker';
import { useProfileEditForm } from './use-profile-edit-form';

/** What the server takes, in characters. */
const NAME_LIMIT = 200;
const BIO_LIMIT = 500;

/** Name, picture and a few words about oneself. */
export function ProfileEditForm({ onSaved }: { onSaved?: () => void }) {
  const texts = useT().profile.edit;
  const { bottom } = useSafeAreaInsets();
  const { profile, name, bio, avatarUri, saving, ...form } = useProfileEditForm(onSaved);
  const { failed, retry } = useProfile();
  if (failed) return <LoadFailed texts={texts} onRetry={retry} />;
  return (
    <KeyboardAwareScrollView
      className="flex-1"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 24 }}
    >
      <StackColumn className="gap-5 pt-4">
        <ProfileAvatarPicker uri={avatarUri} name={name} disabled={saving} onPress={form.chooseAvatar} />
        <TextField
          label={texts.name}
          placeholder={texts.namePlaceholder}
          value={name}
          onChangeText={form.setName}
          maxLength={NAME_LIMIT}
          editable={!saving}
        />
        <View>
          <TextField
            multiline
            textAlignVertical="top"
            label={texts.bio}
            placeholder={texts.bioPlaceholder}
            value={bio}
            onChangeText={form.setBio}
            maxLength={BIO_LIMIT}
            editable={!saving}
          />
          <Text className="mt-1.5 text-right text-[12px] text-muted dark:text-muted-dark">
            {`${bio.length}/${BIO_LIMIT}`}
          </Text>
        </View>
        <SurfaceCard className="flex-row items-center gap-3 p-4">
          <ToneIcon icon="chatbubble-ellipses-outline" tone="info" />
          <View className="min-w-0 flex-1">
            <Text className="text-[12px] text-muted dark:text-muted-dark">{texts.email}</Text>
            <Text numberOfLines={1} className="font-semibold text-[15px] text-ink dark:text-ink-dark">
              {profile?.email || '—'}
            </Text>
          </View>
        </SurfaceCard>
        <ChunkyButton
          size="lg"
          icon="checkmark-circle"
          label={texts.save}
          accessibilityLabel={saving ? texts.saving : texts.save}
          loading={saving}
          disabled={!profile}
          onPress={form.save}
        />
      </StackColumn>
    </KeyboardAwareScrollView>
  );
}
