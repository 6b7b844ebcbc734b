/*
 * Explains in a sheet how to add the widgets, with numbered steps followed by a list of what each
 * widget shows. It is text only: the rows have no press handler, and whether the sheet is visible
 * is up to the parent.
 */
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ListRow } from '@/components/shared/list/list-row';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface WidgetGuideSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** How to put the app's widgets on the home screen: the app can't do it itself. */
export function WidgetGuideSheet({ visible, onClose }: WidgetGuideSheetProps) {
  const texts = useT().widgetGuide;
  // Picked by name, so the array below fixes the order: edit becomes 1, add 2 and choose 3. The
  // numbers come from the position, so the texts shouldn't bring their own. Each text is also its
  // React key, which means the three must differ in every language.
  const { edit, add, choose } = texts.steps;
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={texts.sheetTitle}
      subtitle={texts.sheetSubtitle}
      subtitleLines={3}
      closeButton
      closeLabel={texts.close}
      className="gap-4"
    >
      <View className="gap-2">
        {[edit, add, choose].map((step, index) => (
          <Text key={step} className="text-[14px] leading-[22px] text-ink dark:text-ink-dark">
            {`${index + 1}. ${step}`}
          </Text>
        ))}
        <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{texts.lockScreen}</Text>
      </View>
      <Text role="heading" className="font-bold text-[15px] text-ink dark:text-ink-dark">
        {texts.widgetsTitle}
      </Text>
      <SurfaceCard>
        <ListRow icon="flame" tone="warning" title={texts.streakName} detail={texts.streakDetail} />
        <ListRow divider icon="list-check" tone="success" title={texts.planName} detail={texts.planDetail} />
        <ListRow divider icon="word-book" tone="info" title={texts.wordName} detail={texts.wordDetail} />
      </SurfaceCard>
    </Sheet>
  );
}
