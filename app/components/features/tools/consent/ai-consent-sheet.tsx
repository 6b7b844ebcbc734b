/*
 * Asks the learner to agree before a tool passes on what he enters. The tool picks the providers,
 * the line about what is sent and the name in the intro. The sheet keeps no state and stores
 * nothing: its owner decides when it is visible and acts on the two callbacks. Accepting calls the
 * owner directly, while declining closes the sheet and reaches the owner through onClose.
 */
import { site } from '@wendle/common';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { openLink } from '@/platform/links';
import { AI_TOOL_PROVIDERS, type AiProvider, type AiTool, aiToolName } from './ai-consent';

interface AiConsentSheetProps {
  /**
   * Must be a key of AI_TOOL_PROVIDERS, which decides the provider rows and their order.
   */
  tool: AiTool;
  visible: boolean;
  /**
   * Called at the press, before the sheet is closed. The owner has to set visible to false itself.
   * If onDecline follows, useAiConsentGate has already taken its pending action, so nothing runs
   * twice.
   */
  onAccept: () => void;
  /** Once the sheet has slid out, however it was left. */
  onDecline: () => void;
}

/** Who gets what the learner enters, and what becomes of it. */
export function AiConsentSheet({ tool, visible, onAccept, onDecline }: AiConsentSheetProps) {
  const t = useT();
  const texts = t.aiConsent;
  return (
    <Sheet
      visible={visible}
      onClose={onDecline}
      title={texts.title}
      closeButton
      closeLabel={texts.close}
      className="gap-4"
    >
      {({ close }) => (
        <>
          <Text className="text-[14px] leading-[22px] text-muted dark:text-muted-dark">
            {texts.intro(aiToolName(t, tool))}
          </Text>
          {AI_TOOL_PROVIDERS[tool].map((provider) => (
            <ProviderRow key={provider} provider={provider} />
          ))}
          <View className="gap-2 rounded-control bg-surface p-4 dark:bg-surface-dark">
            {[texts.sent[tool], texts.sensitive, texts.private].map((line) => (
              <Text key={line} className="text-[13px] leading-[20px] text-ink dark:text-ink-dark">
                {line}
              </Text>
            ))}
          </View>
          <Pressable
            role="link"
            onPress={openPrivacyPolicy}
            className="min-h-11 justify-center self-start active:opacity-70"
          >
            <Text className="text-[13px] font-semibold text-brand-dark dark:text-brand-light">
              {texts.privacy}
            </Text>
          </Pressable>
          <View className="gap-2.5">
            <ChunkyButton size="lg" label={texts.accept} onPress={onAccept} />
            <ChunkyButton variant="outline" label={texts.decline} onPress={close} />
          </View>
          <Text className="text-center text-[12px] text-muted dark:text-muted-dark">{texts.remembered}</Text>
        </>
      )}
    </Sheet>
  );
}

/**
 * Typed as a full record, so a provider added to AI_PROVIDERS does not compile until it has a look
 * here.
 */
const providerLooks: Record<AiProvider, { icon: AppIconName; tone: Tone }> = {
  deepseek: { icon: 'sparkles', tone: 'info' },
  doubao: { icon: 'soundwave', tone: 'accent' },
};

function ProviderRow({ provider }: { provider: AiProvider }) {
  // Name and detail come from the messages, so a new provider needs texts as well as a look.
  const { name, detail } = useT().aiConsent.providers[provider];
  return (
    <View className="flex-row gap-3">
      <ToneIcon size="sm" {...providerLooks[provider]} />
      <View className="min-w-0 flex-1 gap-0.5">
        <Text className="text-[14px] font-bold text-ink dark:text-ink-dark">{name}</Text>
        <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{detail}</Text>
      </View>
    </View>
  );
}

/**
 * Runs outside any component, so it reads the messages with getMessages at the moment of failure
 * instead of through the hook. A link that fails to open ends in a toast, not in an unhandled
 * rejection.
 */
const openPrivacyPolicy = () => {
  openLink(`${site.url}/privacy`).catch(() => appToast.error(getMessages().common.pageUnavailable));
};
