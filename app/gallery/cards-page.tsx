/*
 * Lays out the shared list rows, icons, badges, chips, switches and cards as fixed samples. The
 * page keeps no state: switches and selected chips show the value written here, and a press
 * changes nothing. Sections that depend on colour loop over one list of tones, while the others
 * spell out their samples, among them long labels, Japanese text and disabled forms.
 */
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { CachedNotice } from '@/components/shared/list/cached-notice';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { Specimen } from './specimen';

/**
 * Used for both the tone icons and the badges, so the two sections show the same colours in the
 * same order. The type refuses an unknown tone but doesn't ask for completeness: a tone added to
 * Tone appears here only once it is listed.
 */
const tones: Tone[] = ['brand', 'success', 'warning', 'danger', 'info', 'accent'];
/**
 * Does nothing, but its presence matters: rows that get it are drawn as ones that can be pressed,
 * while the Version row goes without and shows the plain form.
 */
const press = () => {};

/**
 * Each section pairs ordinary samples with awkward ones. The long detail is held to one line by
 * detailLines and the long chip by numberOfLines, so a change that lets them wrap or push out
 * their neighbours can be seen here.
 */
export function CardsPage() {
  // The null between the first two rows is the empty child that a condition leaves when its row is
  // not wanted; it keeps that case in view for GroupedList.
  return (
    <>
      <Specimen name="GroupedList with ListRows">
        <GroupedList>
          <ListRow
            icon="notifications-outline"
            title="Reminders"
            detail="Every day at 20:00, if you haven't read yet"
            onPress={press}
          />
          {null}
          <ListRow
            icon="sparkles"
            tone="accent"
            title="Sound effects"
            trailing={<PillSwitch on />}
            onPress={press}
          />
          <ListRow
            leading={<Badge label="N3" tone="brand" size="md" />}
            title="図書館で会いましょう"
            titleLang="ja"
            detail="Let's meet at the library, and then take the long way home along the river past the old mill"
            detailLines={1}
            onPress={press}
          />
          <ListRow icon="information-circle-outline" tone="info" title="Version" detail="1.4.0 (27)" />
          <ListRow icon="trash" tone="danger" title="Delete account" destructive onPress={press} />
        </GroupedList>
      </Specimen>
      <Specimen
        name="ToneIcon: sm, md, lg, circle, own background, own content"
        className="flex-row flex-wrap"
      >
        {tones.map((tone) => (
          <View key={tone} className="flex-row items-center gap-2">
            <ToneIcon icon="book-outline" tone={tone} size="sm" />
            <ToneIcon icon="book-outline" tone={tone} />
            <ToneIcon icon="book-outline" tone={tone} size="lg" circle />
          </View>
        ))}
        <ToneIcon icon="flame" className="h-14 w-14 bg-surface dark:bg-surface-dark" />
        <ToneIcon tone="info">
          <Text className="font-bold text-[15px] text-info dark:text-info-mode-dark">あ</Text>
        </ToneIcon>
      </Specimen>
      <Specimen name="Badge: xs, sm, md" className="flex-row flex-wrap items-center">
        <Badge label="Neutral" size="xs" />
        <Badge label="Neutral" />
        <Badge label="Neutral" size="md" icon="time-outline" />
        {tones.map((tone) => (
          <Badge key={tone} label={tone} tone={tone} size="md" icon="checkmark" weight="semibold" />
        ))}
        <Badge label="漢字" tone="success" leading={<AppIcon name="pen-2" size={12} color="success" />} />
      </Specimen>
      <Specimen name="Chip" className="flex-row flex-wrap">
        <Chip label="All levels" selected onPress={press} />
        <Chip label="N5" onPress={press} />
        <Chip label="Filter" icon="options-outline" onPress={press} />
        <Chip label="Saved" icon="bookmark" selected onPress={press} />
        <Chip label="日本語" lang="ja" onPress={press} />
        <Chip
          label="A label that is much longer than anything that fits beside others on the screen of a phone"
          numberOfLines={1}
          onPress={press}
        />
      </Specimen>
      <Specimen name="PillSwitch: on, off, disabled" className="flex-row">
        <PillSwitch on />
        <PillSwitch on={false} />
        <PillSwitch on disabled />
        <PillSwitch on={false} disabled />
      </Specimen>
      <Specimen name="CachedNotice">
        <CachedNotice />
      </Specimen>
      <Specimen name="SurfaceCard">
        <SurfaceCard className="p-4">
          <Text className="text-[15px] text-ink dark:text-ink-dark">A card around any content.</Text>
        </SurfaceCard>
      </Specimen>
    </>
  );
}
