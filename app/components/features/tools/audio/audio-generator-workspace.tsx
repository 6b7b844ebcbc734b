/*
 * Joins the audio generator's parts into one page. The generator hook holds text, voice, job and
 * history; audioComposer derives from them what may be done and said; one player sounds both the
 * voice samples and the finished result. Input and output are built first and then placed in the
 * columns, while the history and the consent sheet are mounted beside the page.
 */
import { AUDIO_SAMPLE_TEXT } from '@wendle/common';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { IconButton } from '@/components/shared/button/icon-button';
import { useRemoteAudio } from '@/components/shared/sound/use-remote-audio';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAiConsentGate } from '../consent/use-ai-consent-gate';
import { ToolColumns } from '../frame/tool-columns';
import { ToolGenerateFooter } from '../frame/tool-generate-footer';
import { ToolInputCard } from '../frame/tool-input-card';
import { ToolJobHistory } from '../frame/tool-job-history';
import { ToolPage } from '../frame/tool-page';
import { ToolResultSkeleton } from '../frame/tool-result-skeleton';
import { audioComposer, audioHistoryItem } from './audio-composer';
import { AudioResultCard } from './audio-result-card';
import { AudioVoicePicker } from './audio-voice-picker';
import { useAudioGenerator } from './use-audio-generator';

/**
 * A ceiling for typing, apart from the limit the account has. Text between the two stays in the
 * field and is marked as too long, instead of being cut off without a word.
 */
const MAX_TYPED = 2_000;

interface AudioGeneratorWorkspaceProps {
  userId: string;
  initialText: string;
}

export function AudioGeneratorWorkspace({ userId, initialText }: AudioGeneratorWorkspaceProps) {
  const texts = useT().toolScreens.audio;
  const player = useRemoteAudio();
  const consent = useAiConsentGate('audio');
  // Gets the player's stop, so that the generator can silence a sample or an older result without
  // owning the player.
  const generator = useAudioGenerator(userId, { initialText, stopAudio: player.stop });
  const { text, voiceId, voices, access, busy, result, changeText } = generator;
  // The voice is looked up by id. When the list doesn't hold the chosen one, it is undefined and
  // generating is blocked.
  const composer = audioComposer({
    access: access.data,
    text,
    busy,
    voice: voices.find(({ id }) => id === voiceId),
    voiceId,
    result,
  });

  // While busy, the text can't be edited or cleared and the voices are disabled, so the input
  // keeps matching the running job. Generating goes through the consent gate and sends the
  // normalized text, the same one the composer judged. An access error shows only once no new
  // attempt is under way.
  const input = (
    <>
      <View className="gap-2">
        <ToolInputCard
          accessibilityLabel={texts.inputLabel}
          inputClassName="min-h-28 text-[17px] leading-[28px]"
          placeholder={texts.placeholder}
          value={text}
          onChangeText={changeText}
          maxLength={MAX_TYPED}
          editable={!busy}
          hint={texts.privateHint}
          hintIcon="lock-closed-outline"
          count={composer.count}
          max={composer.max}
          over={composer.tooLong}
          onClear={text !== '' && !busy ? () => changeText('') : undefined}
        />
        {composer.tooLongNote && (
          <Text role="alert" className="text-[12px] text-danger dark:text-danger-mode-dark">
            {composer.tooLongNote}
          </Text>
        )}
        {text === '' && (
          <View className="flex-row">
            <Chip icon="sparkles" label={texts.trySample} onPress={() => changeText(AUDIO_SAMPLE_TEXT)} />
          </View>
        )}
      </View>
      <View className="gap-3">
        <Text role="heading" className="text-[15px] font-bold text-ink dark:text-ink-dark">
          {texts.chooseVoice}
        </Text>
        <AudioVoicePicker
          voices={voices}
          voiceId={voiceId}
          disabled={busy}
          playingSampleUrl={player.playing ? player.activeUrl : null}
          loadingSampleUrl={player.loading ? player.activeUrl : null}
          onSelect={generator.chooseVoice}
          onPreview={player.toggle}
        />
      </View>
      <ToolGenerateFooter
        label={composer.label}
        icon="soundwave"
        disabled={!composer.canGenerate}
        loading={generator.requesting}
        onPress={() => consent.run(() => generator.start(composer.normalized))}
        inlineError={generator.inlineError}
        unavailableText={access.data?.enabled === false ? texts.unavailable : null}
        accessError={access.isError && !access.isFetching}
        onRetryAccess={access.refetch}
        quotaSummary={composer.quotaSummary}
      />
    </>
  );

  const audioUrl = result?.audioUrl;
  // As the player is shared, its state belongs to the result only while the result's URL is the
  // active one. Otherwise a playing voice sample would make the result card look as if it played.
  // The undefined check keeps a result without audio from ever matching.
  const isLoaded = audioUrl !== undefined && player.activeUrl === audioUrl;
  // Hides the present result while another is being opened, so the old one isn't taken for it.
  const isShown = result !== null && !generator.opening;
  // Has three outcomes: the result, a skeleton while a job runs or a record opens, or nothing. The
  // skeleton speaks of generating only for a job, not when a finished record is merely being
  // opened. The note about changes sits below the card, so the old audio stays playable after an
  // edit.
  const output = isShown ? (
    <>
      <AudioResultCard
        result={result}
        playing={isLoaded && player.playing}
        loading={isLoaded && player.loading}
        currentTime={isLoaded ? player.currentTime : -1}
        duration={isLoaded ? player.duration : 0}
        onToggle={() => audioUrl && player.toggle(audioUrl, { authorized: true })}
      />
      {composer.changed && (
        <Text className="text-[13px] text-muted dark:text-muted-dark">{texts.changed}</Text>
      )}
    </>
  ) : (
    // A slow server tells nothing of a new job for a while.
    (busy || generator.opening) && (
      <ToolResultSkeleton label={generator.opening ? undefined : texts.generatingLabel} />
    )
  );

  // Output comes first when the columns are stacked, so a result isn't pushed below the whole
  // form. The history list receives the generator itself as its jobs, and a record chosen there
  // goes back through openHistory.
  return (
    <>
      <ToolPage
        title={texts.title}
        subtitle={texts.subtitle}
        scrollRef={generator.scrollRef}
        right={
          <IconButton
            name="time-outline"
            accessibilityLabel={texts.history}
            onPress={() => generator.setHistoryOpen(true)}
          />
        }
      >
        <ToolColumns stack="output-first" input={input} output={output} />
      </ToolPage>
      <ToolJobHistory
        title={texts.history}
        jobs={generator}
        toItem={audioHistoryItem}
        onOpen={generator.openHistory}
      />
      {consent.sheet}
    </>
  );
}
