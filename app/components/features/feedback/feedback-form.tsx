import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { TextField } from '@/components/shared/field/text-field';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { goBack } from '@/components/shared/layout/go-back';
import { StackColumn } from '@/components/shared/layout/stack-screen-layout';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** What the server takes. */
const SUBJECT_MAX_LENGTH = 200;
const DETAILS_MAX_LENGTH = 2_000;

export function FeedbackForm() {
  const texts = useT().feedback.form;
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [subject, setSubject] = useState('');
  const [details, setDetails] = useState('');
  const [sending, setSending] = useState(false);

  const send = async () => {
    const title = subject.trim();
    const content = details.trim();
    if (!title || !content) {
      appToast.warning(texts.missingFields);
      return;
    }
    setSending(true);
    try {
      await mobileRpc.app.feedback.create({ title, content });
      const { sent, sentDetail } = getMessages().feedback.form;
      appToast.success(sent, { description: sentDetail });
      // Whoever has gone on meanwhile stays where he is.
      if (navigation.isFocused()) goBack();
    } catch {
      const { failed, failedDetail } = getMessages().feedback.form;
      appToast.error(failed, { description: failedDetail });
    } finally {
      setSending(false);
    }
  };

  return (
    <KeyboardAwareScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: Math.max(bottom, 16) + 24 }}
    >
      <StackColumn className="gap-5">
        <SurfaceCard className="flex-row items-center gap-3 p-4">
          <ToneIcon icon="bug-outline" tone="danger" />
          <Text className="min-w-0 flex-1 text-[13px] text-muted leading-[20px] dark:text-muted-dark">
            {texts.intro}
          </Text>
        </SurfaceCard>
        <TextField
          label={texts.subject}
          placeholder={texts.subjectPlaceholder}
          value={subject}
          onChangeText={setSubject}
          maxLength={SUBJECT_MAX_LENGTH}
          autoCapitalize="sentences"
          editable={!sending}
        />
        <TextField
          multiline
          label={texts.details}
          placeholder={texts.detailsPlaceholder}
          value={details}
          onChangeText={setDetails}
          maxLength={DETAILS_MAX_LENGTH}
          textAlignVertical="top"
          editable={!sending}
          inputClassName="min-h-[150px]"
        />
        <Text className="-mt-3 text-right text-[11px] text-muted dark:text-muted-dark">
          {`${details.length}/${DETAILS_MAX_LENGTH}`}
        </Text>
        <ChunkyButton
          size="lg"
          icon="checkmark-circle"
          label={texts.submit}
          accessibilityLabel={sending ? texts.submitting : undefined}
          loading={sending}
          onPress={send}
        />
      </StackColumn>
    </KeyboardAwareScrollView>
  );
}
