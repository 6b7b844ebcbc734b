/*
 * Lays out the shared buttons, segmented controls, text fields and loading indicators to be
 * compared side by side. The chunky buttons come from one loop, which gives each variant the same
 * five: small, medium by default, large, disabled and loading. Only the segmented controls have
 * state here: a choice goes through onChange into the page and comes back as the value.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { IconButton } from '@/components/shared/button/icon-button';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { TextField } from '@/components/shared/field/text-field';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { Specimen } from './specimen';

/**
 * Without as const these would be plain strings, which don't fit a prop that takes only certain
 * names.
 */
const variants = ['brand', 'ink', 'soft', 'outline', 'success', 'danger'] as const;
const levels = ['N5', 'N4', 'N3', 'N2', 'N1'].map((value) => ({ value, label: value }));
/**
 * Each label is also the value, so the state holds the very text that is shown.
 */
const kinds = ['All', 'Reading', 'Listening', 'Dialogues', 'News', 'Stories', 'Essays', 'Letters'].map(
  (label) => ({ value: label, label }),
);

export function ButtonsPage() {
  const [level, setLevel] = useState('N4');
  // Shared by two controls, the second with only the first two kinds. Reading is in both; once
  // News is chosen in the first, the second gets a value that none of its options has.
  const [kind, setKind] = useState('Reading');
  return (
    <>
      {variants.map((variant) => (
        <Specimen key={variant} name={`ChunkyButton, ${variant}`} className="flex-row flex-wrap items-center">
          <ChunkyButton variant={variant} size="sm" label="Save" icon="checkmark" />
          <ChunkyButton variant={variant} label="Start review" icon="play" />
          <ChunkyButton variant={variant} size="lg" label="Read today’s story 今日の話" />
          <ChunkyButton variant={variant} label="Start" disabled icon="play" />
          <ChunkyButton variant={variant} label="Start" loading />
        </Specimen>
      ))}
      <Specimen name="IconButton: sizes, active, surface, disabled" className="flex-row items-center">
        <IconButton name="close" accessibilityLabel="Close" />
        <IconButton name="close" accessibilityLabel="Close" size="small" />
        <IconButton name="close" accessibilityLabel="Close" size="compact" />
        <IconButton name="bookmark" accessibilityLabel="Save" active />
        <IconButton name="bookmark" accessibilityLabel="Save" active variant="surface" />
        <IconButton name="bookmark" accessibilityLabel="Save" disabled />
      </Specimen>
      <Specimen name="SegmentedControl, equal">
        <SegmentedControl options={levels} value={level} onChange={setLevel} />
      </Specimen>
      <Specimen name="SegmentedControl, content">
        <SegmentedControl options={kinds} value={kind} onChange={setKind} fit="content" />
        <SegmentedControl options={kinds.slice(0, 2)} value={kind} onChange={setKind} fit="content" />
      </Specimen>
      <Specimen name="TextField">
        <TextField label="E-mail" placeholder="you@example.com" />
        <TextField label="Your sentence" multiline defaultValue={'きょうは天気がいいです。\nLet’s go out.'} />
      </Specimen>
      <Specimen name="LoadingIndicator">
        <View className="flex-row gap-4">
          <LoadingIndicator />
          <LoadingIndicator size="large" />
        </View>
      </Specimen>
    </>
  );
}
