/*
 * Draws the article's titles, figures, progress marks and description above the text. The second
 * title is the version's English one or, failing that, the article's original title, and it shows
 * only where it differs from the Japanese title. The title's fade follows a shared value that the
 * caller owns, read inside an animated style, so docking needs no React render.
 */
import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { PROGRESS_STEPS } from '../visit/progress-steps';
import { ArticleSummary } from './article-summary';
import { ArticleTitle } from './article-title';
import { japaneseTitle } from './japanese-title';

interface ReaderHeaderProps {
  detail: ArticleDetail;
  /**
   * Null or left out, the row of dots is missing altogether; with progress but no step done, the
   * dots are there as hollow rings.
   */
  progress?: ArticleProgress | null;
  /** From 0, the title shows here, to 1, it shows in the bar. */
  titleDocked: SharedValue<number>;
  furigana: FuriganaSettings;
}

/** What stands above the first paragraph. */
export function ReaderHeader({ detail, progress, titleDocked, furigana }: ReaderHeaderProps) {
  const text = useT().readerScreen;
  const { article, version, dialogue } = detail;
  const titleJa = japaneseTitle(detail);
  // An empty English title falls through to the original one too, which `??` would not do.
  const titleEn = version.titleEn || article.originalTitle;
  // The exact opposite of the bar's title: at 0.25 this one has an opacity of 0.75 and the bar's
  // 0.25. The English line stands outside the animated view and does not fade.
  const titleStyle = useAnimatedStyle(() => ({ opacity: 1 - titleDocked.get() }));
  return (
    <View className="pb-6">
      <Animated.View style={titleStyle}>
        <ArticleTitle title={titleJa} tokens={version.titleTokens} furigana={furigana} />
      </Animated.View>
      {titleEn && titleEn !== titleJa ? (
        <Text className="mt-1.5 text-[15px] leading-[22px] text-muted dark:text-muted-dark">{titleEn}</Text>
      ) : null}
      <View className="mt-4 flex-row flex-wrap items-center gap-x-4 gap-y-2">
        <Meta icon="time-outline" label={text.minutes(version.estimatedMinutes)} />
        <Meta icon="text-outline" label={text.words(version.wordCount)} />
        {dialogue && <Meta icon="dialogue" label={text.dialogue} />}
        {progress && (
          <View className="flex-row gap-2">
            {PROGRESS_STEPS.map(({ step, icon }) => (
              <ProgressDot
                key={step}
                icon={icon}
                done={progress[step]}
                label={text.steps.state(text.steps[step], progress[step])}
              />
            ))}
          </View>
        )}
      </View>
      {version.description ? <ArticleSummary text={version.description} /> : null}
    </View>
  );
}

function Meta({ icon, label }: { icon: AppIconName; label: string }) {
  return (
    <View className="flex-row items-center gap-1">
      <AppIcon name={icon} size={14} color="subtle" />
      <Text className="text-[12px] font-medium text-muted dark:text-muted-dark">{label}</Text>
    </View>
  );
}

/**
 * Done or not shows only in fill and colour, so the label has to say it in words. `accessible`
 * makes the dot one element for a screen reader.
 */
function ProgressDot({ icon, done, label }: { icon: AppIconName; done: boolean; label: string }) {
  return (
    <View
      accessible
      role="img"
      aria-label={label}
      className={cn(
        'size-6 items-center justify-center rounded-full',
        done
          ? 'bg-success dark:bg-success-mode-dark'
          : 'border border-line-strong dark:border-line-strong-dark',
      )}
    >
      <AppIcon name={icon} size={13} color={done ? 'onBrand' : 'subtle'} />
    </View>
  );
}
