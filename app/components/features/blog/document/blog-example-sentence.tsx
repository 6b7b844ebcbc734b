/*
 * Draws one example sentence of a post in a bordered block and connects it to sound and to lookup.
 * Playing goes through the shared speech hook under an id made from the sentence. A press arrives
 * as an offset into the text, which exampleLookupAt turns into a word for the onLookUp of the
 * surrounding document.
 */
import type { BlogEmbed } from '@wendle/common';
import { View } from 'react-native';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { useT } from '@/i18n';
import { useBlogDocumentActions } from './blog-document-actions';
import { exampleLookupAt } from './example-lookup';

interface BlogExampleSentenceProps {
  attrs: Extract<BlogEmbed, { type: 'exampleSentence' }>['attrs'];
  highlightTerms: readonly string[];
}

/** An example that can be heard, and whose words can be looked up. */
export function BlogExampleSentence({
  attrs: { text, tokens, translation },
  highlightTerms,
}: BlogExampleSentenceProps) {
  const { embed } = useT().blog;
  const { onLookUp } = useBlogDocumentActions();
  const speech = useSpeech();
  // Stands after the hooks, which have to run in the same order on every render.
  if (!text) return null;
  const clipId = `blog-example-${text}`;
  return (
    <View className="mt-5 border-brand border-l-2 pl-4">
      <ExampleSentence
        text={text}
        tokens={tokens}
        terms={highlightTerms}
        translation={translation}
        audioLabel={embed.playSentence}
        audioStatus={speech.statusOf(clipId)}
        onPlay={() => speech.toggle(clipId, { kind: 'text', text })}
        onPressAt={(offset) => {
          // Null for a full stop, or for a place outside the terms when there are no usable
          // tokens; the press then does nothing.
          const word = exampleLookupAt(text, tokens, highlightTerms, offset);
          if (word) onLookUp(word.text, word);
        }}
      />
    </View>
  );
}
