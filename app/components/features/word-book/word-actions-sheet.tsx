import type { SavedWord } from '@wendle/common/contract';
import { useContext } from 'react';
import { View } from 'react-native';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { Sheet } from '@/components/shared/sheet/sheet';
import { DrawerTitleIdContext } from '@/components/shared/sheet/use-drawer-presentation';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { canBuildSentence } from './open-word';
import type { WordBookAction } from './use-word-book-actions';
import { isMastered } from './word-book-filter';
import { wordDefinition } from './word-definition';

interface WordActionsSheetProps {
  /** Stays while the sheet slides out. */
  item: SavedWord | null;
  visible: boolean;
  onClose: () => void;
  /** Called once the sheet has gone. */
  onAction: (action: WordBookAction, item: SavedWord) => void;
}

export function WordActionsSheet({ item, visible, onClose, onAction }: WordActionsSheetProps) {
  const { actions } = useT().wordBook;
  return (
    <Sheet visible={visible} onClose={onClose} closeLabel={actions.close}>
      {({ close }) =>
        item && (
          <WordActions
            item={item}
            onChoose={async (action) => {
              await close();
              onAction(action, item);
            }}
          />
        )
      }
    </Sheet>
  );
}

interface WordActionsProps {
  item: SavedWord;
  onChoose: (action: WordBookAction) => void;
}

interface ActionRow {
  action: WordBookAction;
  title: string;
  detail?: string;
  icon: AppIconName;
  tone: Tone;
  offered: boolean;
}

function WordActions({ item, onChoose }: WordActionsProps) {
  const { sentenceBuilder, vocabulary, wordBook } = useT();
  const texts = wordBook.actions;
  const rows: ActionRow[] = [
    { action: 'detail', title: texts.detail, icon: 'book-outline', tone: 'brand', offered: true },
    {
      action: 'sentence',
      title: sentenceBuilder.practice.sentence,
      icon: 'pen-2',
      tone: 'accent',
      offered: canBuildSentence(item),
    },
    {
      action: 'article',
      title: texts.article,
      icon: 'open-external',
      tone: 'info',
      offered: Boolean(item.articleSlug),
    },
    {
      action: 'reset',
      title: texts.reset,
      detail: texts.resetDetail,
      icon: 'undo',
      tone: 'warning',
      offered: isMastered(item),
    },
  ];
  return (
    <View className="gap-3">
      <View className="mb-1">
        <WordHeading item={item} />
        <Text numberOfLines={2} className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {wordDefinition(item) || vocabulary.word.noDefinition}
        </Text>
      </View>
      <GroupedList>
        {rows
          .filter(({ offered }) => offered)
          .map(({ action, title, detail, icon, tone }) => (
            <ListRow
              key={action}
              title={title}
              detail={detail}
              icon={icon}
              tone={tone}
              onPress={() => onChoose(action)}
            />
          ))}
      </GroupedList>
      <GroupedList>
        <ListRow
          destructive
          title={texts.remove}
          icon="trash"
          tone="danger"
          onPress={() => onChoose('remove')}
        />
      </GroupedList>
    </View>
  );
}

function WordHeading({ item: { text, reading } }: { item: SavedWord }) {
  const titleId = useContext(DrawerTitleIdContext);
  const label = readingLabel(text, reading);
  return (
    <View className="flex-row flex-wrap items-baseline gap-x-2">
      <Text
        role="heading"
        id={titleId}
        lang="ja"
        className="font-bold text-[28px] text-ink leading-[38px] dark:text-ink-dark"
      >
        {text}
      </Text>
      {label !== '' && (
        <Text lang="ja" className="text-[15px] text-brand dark:text-brand-light">
          {label}
        </Text>
      )}
    </View>
  );
}
