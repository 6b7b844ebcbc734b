/*
 * Shows the sheet in which a learner sets up a topic handout, has it made as a PDF, and shares or
 * prints it. The choices live in `HandoutContent`; the fields below it only show them and report
 * partial changes. At each render the choices become a request input, which serves both to create
 * the file and to find the last one made. While that file matches the input the footer offers
 * sharing and printing, otherwise creating.
 */
import { getPrimaryLanguageLabel, type TopicBand } from '@wendle/common';
import type { TopicDetail } from '@wendle/common/contract';
import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { SheetBody } from '@/components/shared/sheet/sheet';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { useT } from '@/i18n';
import { shareAnchorOptions } from '@/lib/share-anchor';
import { sharePdfFile } from '@/lib/share-pdf';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useSingleRun } from '@/lib/use-single-run';
import { Image } from '@/platform/image';
import { getLocales } from '@/platform/localization';
import { printFile } from '@/platform/print';
import { useWindowSize } from '@/platform/safe-area';
import type { ShareOptions } from '@/platform/share';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { topicBandCounts } from '../topic-words';
import { createTopicHandoutFile, useLastHandout } from './handout-file';
import {
  defaultTopicHandoutPaper,
  type TopicHandoutOptions,
  topicHandoutError,
  topicHandoutInput,
  topicHandoutLanguage,
  topicHandoutSecondLanguages,
} from './handout-options';
import { handoutSample } from './handout-sample';

interface TopicHandoutSheetProps {
  /**
   * The names go into the title and subtitle, the slug into the request, and the words into the
   * counts on the chips.
   */
  detail: Pick<TopicDetail, 'slug' | 'nameJa' | 'name' | 'words'>;
  visible: boolean;
  onClose: () => void;
  /** Where the choice of words begins; those that were selected win. */
  initialBand?: TopicBand | 'all';
  /**
   * Leaving this out is the same as an empty list: the sheet then starts with `initialBand` and
   * offers no chip for a selection.
   */
  selectedWords?: readonly string[];
}

/**
 * Part of the window's height that the drawer takes; a window 800 high gives a drawer of 720.
 */
const SHARE_OF_WINDOW = 0.9;

/** Makes a PDF about a topic, for class or for oneself. */
export function TopicHandoutSheet({ visible, onClose, ...content }: TopicHandoutSheetProps) {
  const { height } = useWindowSize();
  // The content gets the drawer's own `close` and not `onClose`, so the header and the sign-in
  // step close the sheet through the drawer.
  return (
    <SwipeDismissDrawer visible={visible} height={SHARE_OF_WINDOW * height} onClose={onClose}>
      {({ close }) => <HandoutContent {...content} close={close} />}
    </SwipeDismissDrawer>
  );
}

/**
 * `visible` and `onClose` stay with the drawer, and the content only knows how to close itself.
 */
interface HandoutContentProps extends Omit<TopicHandoutSheetProps, 'visible' | 'onClose'> {
  close: () => Promise<void>;
}

function HandoutContent({ detail, initialBand = 'all', selectedWords = [], close }: HandoutContentProps) {
  const { handout: texts } = useT().topicStudy;
  const { requireSignIn } = useFeatureGate();
  // The handout is explained in the learning language where topics have content in it, else in
  // English.
  const language = topicHandoutLanguage(useLearningLanguage());
  // The initializer runs once per mount. A later change of `initialBand` or `selectedWords`
  // doesn't reset what the learner has set by then.
  const [options, setOptions] = useState<TopicHandoutOptions>(() => ({
    version: 'bilingual',
    band: initialBand,
    words: selectedWords,
    secondLanguage: null,
    pictures: true,
    exercises: true,
    answerKey: true,
    paper: defaultTopicHandoutPaper(getLocales()[0]?.regionCode),
  }));
  // Choices are settled here, not in the state. With exercises off the input has no answer key,
  // but the option keeps its value and counts again once exercises are back on.
  const input = topicHandoutInput(detail.slug, language, options);
  const { running, failure, setFailure, run } = useSingleRun();
  // Null during a run and whenever the input differs from the last handout made. Changing the
  // paper brings the create button back; changing it back makes the earlier file available again,
  // as long as it still exists.
  const last = useLastHandout(input, running);

  // Returns the promise so that each caller handles a failure: creating leaves it to `run`, while
  // sharing again passes it to `setFailure`.
  const share = (file: { uri: string; name: string }, anchor?: ShareOptions) =>
    sharePdfFile(file, { ...anchor, title: `${detail.nameJa} · ${texts.title}` });
  const onCreate = (event: GestureResponderEvent) => {
    // Read at the press itself, since sharing only starts after the file has been made and by then
    // the event is long over.
    const anchor = shareAnchorOptions(event);
    const create = () =>
      run(async (signal) => {
        // Splits off the remaining count for the message, so that only the file goes on to be
        // shared. The handout is already remembered at this point, so if sharing fails it can be
        // shared again without making a new one.
        const { remainingToday, ...file } = await createTopicHandoutFile(input, signal);
        appToast.success(texts.ready(remainingToday));
        await share(file, anchor);
      });
    // `create` is handed over rather than called, so the gate decides when it runs. It also gets
    // `close` for the case that this sheet has to go first.
    requireSignIn(texts.signIn, create, { closeFirst: close });
  };

  // While running this is the hint, afterwards a line on the version last made, and null if there
  // is no matching file. The footer shows it only when there is no failure to report.
  const status = running ? texts.creatingHint : last && texts.last(texts[last.version]);
  return (
    <>
      <SheetHeader
        title={texts.title}
        subtitle={texts.subtitle([detail.nameJa, detail.name].filter(Boolean).join(' '))}
        japanese={detail.nameJa}
        onClose={close}
      />
      <SheetBody
        fills
        footer={
          <View className="gap-3">
            {failure !== null ? (
              <Text
                role="alert"
                className="text-[13px] text-danger leading-[19px] dark:text-danger-mode-dark"
              >
                {texts[topicHandoutError(failure)]}
              </Text>
            ) : (
              status && (
                <Text className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">{status}</Text>
              )
            )}
            {last ? (
              <View className="flex-row gap-3">
                <ChunkyButton
                  className="flex-1"
                  label={texts.shareAgain}
                  icon="share-social-outline"
                  onPress={(event) => share(last, shareAnchorOptions(event)).catch(setFailure)}
                />
                <ChunkyButton
                  variant="outline"
                  label={texts.print}
                  icon="document-text-outline"
                  onPress={() => printFile(last.uri).catch(() => {})}
                />
              </View>
            ) : (
              <ChunkyButton
                label={running ? texts.creating : texts.create}
                icon="document-text-outline"
                loading={running}
                onPress={onCreate}
              />
            )}
          </View>
        }
      >
        <View className="gap-6 px-5">
          <View className="overflow-hidden rounded-card border border-line dark:border-line-dark">
            <Image
              source={handoutSample(language)}
              accessibilityLabel={texts.sampleLabel}
              contentFit="cover"
              style={{ width: '100%', aspectRatio: 900 / 583 }}
            />
          </View>
          <HandoutFields
            words={detail.words}
            selectedWords={selectedWords}
            language={language}
            options={options}
            onChange={(change) => setOptions((before) => ({ ...before, ...change }))}
          />
        </View>
      </SheetBody>
    </>
  );
}

/**
 * The fields hold no state of their own: what they show comes from `options`, and each press goes
 * up through `onChange`.
 */
interface HandoutFieldsProps {
  words: TopicDetail['words'];
  /**
   * The selection that the sheet was opened with, kept apart from `options.words`. Its chip
   * therefore stays on offer after the learner has switched to a band, and can bring the words
   * back.
   */
  selectedWords: readonly string[];
  language: ReturnType<typeof topicHandoutLanguage>;
  options: TopicHandoutOptions;
  /**
   * Takes only the fields that change. The parent merges them into its latest state, so two
   * changes in quick succession don't undo each other.
   */
  onChange: (change: Partial<TopicHandoutOptions>) => void;
}

function HandoutFields({ words, selectedWords, language, options, onChange }: HandoutFieldsProps) {
  const { topicStudy, vocabularyTopics } = useT();
  const texts = topicStudy.handout;
  // Band chips need more than one band to appear; with a single one they would offer the same
  // words as the chip for all.
  const bands = topicBandCounts(words);
  // No chosen words means that the band decides. With five words chosen only their chip is lit,
  // whatever the band says. The chips for all words and for a band therefore empty `words` along
  // with setting `band`, while the chip for the selection leaves the band untouched.
  const isWhole = options.words.length === 0;
  return (
    <>
      <Field label={texts.version}>
        <SegmentedControl
          options={[
            { value: 'bilingual', label: texts.bilingual },
            { value: 'student', label: texts.student },
          ]}
          value={options.version}
          onChange={(version) => onChange({ version })}
        />
        <Text className="text-[12px] text-muted leading-[18px] dark:text-muted-dark">
          {options.version === 'student' ? texts.studentHint : texts.bilingualHint}
        </Text>
      </Field>
      <Field label={texts.words}>
        <View className="flex-row flex-wrap gap-2">
          {selectedWords.length > 0 && (
            <Chip
              label={texts.selected(selectedWords.length)}
              selected={!isWhole}
              onPress={() => onChange({ words: selectedWords })}
            />
          )}
          <Chip
            label={texts.allWords(words.length)}
            selected={isWhole && options.band === 'all'}
            onPress={() => onChange({ words: [], band: 'all' })}
          />
          {bands.length > 1 &&
            bands.map(({ band, count }) => (
              <Chip
                key={band}
                label={`${vocabularyTopics.detail.bands[band]} ${count}`}
                selected={isWhole && options.band === band}
                onPress={() => onChange({ words: [], band })}
              />
            ))}
        </View>
      </Field>
      <Field label={texts.secondLanguage}>
        <View className="flex-row flex-wrap gap-2">
          <Chip
            label={texts.none}
            selected={options.secondLanguage === null}
            onPress={() => onChange({ secondLanguage: null })}
          />
          {topicHandoutSecondLanguages(language).map((locale) => (
            <Chip
              key={locale}
              lang={locale}
              namesLanguage
              label={getPrimaryLanguageLabel(locale)}
              selected={options.secondLanguage === locale}
              onPress={() => onChange({ secondLanguage: locale })}
            />
          ))}
        </View>
      </Field>
      <Field label={texts.include}>
        <GroupedList>
          <SwitchRow
            label={texts.pictures}
            checked={options.pictures}
            onToggle={(pictures) => onChange({ pictures })}
          />
          <SwitchRow
            label={texts.exercises}
            checked={options.exercises}
            onToggle={(exercises) => onChange({ exercises })}
          />
          <SwitchRow
            label={texts.answerKey}
            checked={options.exercises && options.answerKey}
            disabled={!options.exercises}
            onToggle={(answerKey) => onChange({ answerKey })}
          />
        </GroupedList>
      </Field>
      <Field label={texts.paper}>
        <SegmentedControl
          options={[
            { value: 'a4', label: texts.a4 },
            { value: 'letter', label: texts.letter },
          ]}
          value={options.paper}
          onChange={(paper) => onChange({ paper })}
        />
      </Field>
    </>
  );
}

/**
 * Gives the sections of the sheet the same heading and spacing; it doesn't tie the label to the
 * controls for screen readers.
 */
const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View className="gap-2.5">
    <Text className="font-semibold text-[11px] text-subtle uppercase tracking-[1.2px] dark:text-subtle-dark">
      {label}
    </Text>
    {children}
  </View>
);
