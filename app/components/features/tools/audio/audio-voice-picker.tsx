/*
 * Lets the user choose a voice and listen to its sample, without owning either state: the chosen
 * id and the playing and loading sample URLs come in as props, and presses go out through onSelect
 * and onPreview. One draw function turns each voice into a VoiceItem for both layouts, a
 * horizontal list on compact windows and a wrapping row elsewhere. Below them stands the name and
 * description of the chosen voice.
 */
import type { AudioVoiceChoice } from '@wendle/common/contract';
import { memo } from 'react';
import { FlatList, View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Pressable } from '@/components/shared/press/pressable';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { resolveApiUrl } from '@/lib/mobile-rpc';
import { useStableCallback } from '@/lib/use-stable-callback';

interface AudioVoicePickerProps {
  voices: readonly AudioVoiceChoice[];
  voiceId: string;
  disabled: boolean;
  /**
   * Samples are told apart by URL, not by voice id, so two voices with the same sample would both
   * show as playing. Null means that none is.
   */
  playingSampleUrl: string | null;
  loadingSampleUrl: string | null;
  onSelect: (id: string) => void;
  onPreview: (sampleUrl: string) => void;
}

/** The voices with a sample of each: on phones in a row from edge to edge, which a wide window has room to wrap. */
export const AudioVoicePicker = memo(function AudioVoicePicker({
  voices,
  voiceId,
  disabled,
  playingSampleUrl,
  loadingSampleUrl,
  onSelect,
  onPreview,
}: AudioVoicePickerProps) {
  // Widened to plain string keys because the ids come from the voices passed in. An id without a
  // translation gives undefined, and the voice's own description is shown instead.
  const descriptions: Readonly<Record<string, string>> = useT().toolScreens.audio.voices;
  const isPhone = useWindowClass() === 'compact';
  // VoiceItem is memoised, so handing it a new function on each render would redraw every item
  // whenever the picker renders.
  const select = useStableCallback(onSelect);
  const preview = useStableCallback(onPreview);
  // Undefined when the chosen id isn't among the voices; then no item is marked and the
  // description line is left out.
  const chosen = voices.find(({ id }) => id === voiceId);
  // A voice without a sample has a null URL, and so has the player when nothing plays. Without the
  // null checks the two would match and the voice would count as playing and loading.
  const draw = (voice: AudioVoiceChoice) => (
    <VoiceItem
      key={voice.id}
      voice={voice}
      selected={voice.id === voiceId}
      disabled={disabled}
      playing={voice.sampleUrl !== null && voice.sampleUrl === playingSampleUrl}
      loading={voice.sampleUrl !== null && voice.sampleUrl === loadingSampleUrl}
      onSelect={select}
      onPreview={preview}
    />
  );
  // The list's data stays the same when the selection or the sample changes, so extraData is what
  // makes it draw its items again. The negative margin lets the row run to the screen edges, and
  // the content padding sets the first and last item in again.
  return (
    <View className="gap-2">
      {isPhone ? (
        <FlatList
          horizontal
          data={voices}
          keyExtractor={({ id }) => id}
          showsHorizontalScrollIndicator={false}
          initialNumToRender={6}
          maxToRenderPerBatch={8}
          windowSize={5}
          className="-mx-5"
          contentContainerStyle={{ paddingHorizontal: 20, gap: 6 }}
          extraData={[voiceId, disabled, playingSampleUrl, loadingSampleUrl]}
          renderItem={({ item }) => draw(item)}
        />
      ) : (
        <View className="flex-row flex-wrap gap-1.5">{voices.map(draw)}</View>
      )}
      {chosen && (
        <Text className="text-[12px] text-muted dark:text-muted-dark">
          {chosen.name} · {descriptions[chosen.id] ?? chosen.description}
        </Text>
      )}
    </View>
  );
});

interface VoiceItemProps extends Pick<AudioVoicePickerProps, 'disabled' | 'onSelect' | 'onPreview'> {
  voice: AudioVoiceChoice;
  selected: boolean;
  playing: boolean;
  loading: boolean;
}

/**
 * Selecting and previewing are two sibling pressables, the small button lying over the avatar, so
 * a press on it doesn't also choose the voice. `disabled` blocks only the choice; samples can
 * still be played. The button is missing when there is no sample.
 */
const VoiceItem = memo(function VoiceItem({
  voice: { id, name, avatarUrl, sampleUrl },
  selected,
  disabled,
  playing,
  loading,
  onSelect,
  onPreview,
}: VoiceItemProps) {
  const { previewVoice, stopPreview } = useT().toolScreens.audio;
  // The ring is there in both states and only changes colour, so choosing a voice moves nothing.
  // Of the 60 px circle, 3 px of border on each side leave 54, and the 50 px avatar sits in it
  // with a 2 px gap all round.
  return (
    <View className="w-[76px]">
      <Pressable
        role="radio"
        aria-label={name}
        aria-checked={selected}
        aria-disabled={disabled || undefined}
        disabled={disabled}
        onPress={() => onSelect(id)}
        className="items-center gap-1 active:opacity-70"
      >
        <View
          className={cn(
            'size-[60px] items-center justify-center rounded-full border-[3px]',
            selected ? 'border-brand dark:border-brand-mode-dark' : 'border-transparent',
          )}
        >
          <View className="size-[50px] items-center justify-center overflow-hidden rounded-full bg-surface dark:bg-surface-dark">
            {avatarUrl ? (
              <RemoteImage source={resolveApiUrl(avatarUrl)} contentFit="cover" className="size-full" />
            ) : (
              <AppIcon name="microphone" size={22} color="muted" />
            )}
          </View>
        </View>
        <Text
          numberOfLines={1}
          className={cn(
            // Names in any script take the same height, or the page would move when later ones are drawn.
            'text-[12px] leading-[18px]',
            selected ? 'font-bold text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
          )}
        >
          {name}
        </Text>
      </Pressable>
      {sampleUrl && (
        <Pressable
          role="button"
          aria-label={playing ? stopPreview(name) : previewVoice(name)}
          aria-busy={loading}
          hitSlop={8}
          onPress={() => onPreview(sampleUrl)}
          className="absolute top-[36px] right-1.5 size-6 items-center justify-center rounded-full border border-line bg-elevated active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
        >
          {loading ? (
            <LoadingIndicator color="brand" />
          ) : (
            <AppIcon name={playing ? 'pause-solid' : 'play-solid'} size={12} color="brandDark" />
          )}
        </Pressable>
      )}
    </View>
  );
});
