/*
 * Fills the glass bar with the app's own tabs, theme colours and measures, passing selection and
 * presses straight through to the caller. Light and dark backgrounds are both handed over, and the
 * bar picks between them.
 */
import { memo, useMemo } from 'react';
import { darkColors, lightColors, useThemeColors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { GlassTabBar } from './glass-tab-bar';
import { createMainTabItems } from './main-tab-items';

/** The app's tab bar on phones. A press on the last item asks for search, which is never selected. */
export const MainGlassTabBar = memo(function MainGlassTabBar({
  activeIndex,
  onTabPress,
}: {
  activeIndex: number;
  onTabPress: (index: number) => void;
}) {
  const messages = useT();
  const { tabActive, tabForeground } = useThemeColors();
  // Keeps the items, and with them their renderIcon objects, until a colour or the language
  // changes; AnimatedTabIcon resolves its drawing again whenever renderIcon is a new object.
  const tabs = useMemo(
    () => createMainTabItems(tabActive, tabForeground, messages),
    [tabActive, tabForeground, messages],
  );
  return (
    <GlassTabBar
      tabs={tabs}
      activeIndex={activeIndex}
      onTabPress={onTabPress}
      primaryColor={tabActive}
      inactiveColor={tabForeground}
      backgroundColor={lightColors.tabBackground}
      darkBackgroundColor={darkColors.tabBackground}
      screenBackgroundColor={lightColors.app}
      darkScreenBackgroundColor={darkColors.app}
      opacity={0.94}
      horizontalMargin={16}
      maxWidth={420}
    />
  );
});
