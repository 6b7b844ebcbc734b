/*
 * Puts the audio generator behind the sign-in gate, which hands over the user id, and prefills it
 * from the route's `text`. A repeated parameter arrives as an array and is treated as no text.
 */
import { AI_TOOL_DAILY_LIMIT } from '@wendle/common';
import { useLocalSearchParams } from 'expo-router';
import { useT } from '@/i18n';
import { ToolSignInGate } from '../frame/tool-sign-in-gate';
import { AudioGeneratorWorkspace } from './audio-generator-workspace';

export function AudioGeneratorScreen() {
  const texts = useT().toolScreens.audio;
  const { text } = useLocalSearchParams();
  return (
    <ToolSignInGate
      screenTitle={texts.title}
      title={texts.signInTitle}
      detail={texts.signInDetail(AI_TOOL_DAILY_LIMIT)}
      icon="headphones"
    >
      {(userId) => (
        <AudioGeneratorWorkspace userId={userId} initialText={typeof text === 'string' ? text : ''} />
      )}
    </ToolSignInGate>
  );
}
