/*
 * Builds the tab items for a bar in the language and colours given, each with pictures for a
 * system bar and a drawing for one made in React.
 */
import { AppIcon } from '@/components/shared/icon/app-icon';
import type { Messages } from '@/i18n';
import { TabIcon } from './tab-icon';
import { createNativeTabIconAssets, type TabIconName } from './tab-icon-artwork';
import type { TabIconSource, TabItem } from './tab-item';

export const SEARCH_TAB_NAME = 'search';

/** The three main tabs in their order, and search. */
export function createMainTabItems(
  activeColor: string,
  inactiveColor: string,
  { tabs }: Messages,
): TabItem[] {
  // The two colours go into the pictures only. The drawings take theirs from the bar at each
  // render.
  const assets = createNativeTabIconAssets(activeColor, inactiveColor);
  // Both pictures have the same lines, so filled and outline differ in colour alone.
  const nativeIcon = (name: TabIconName) => ({
    filled: assets[name].focused,
    outline: assets[name].unfocused,
  });
  const tabIcon = (name: TabIconName): TabIconSource => ({
    nativeIcon: nativeIcon(name),
    render: ({ color, size }) => <TabIcon name={name} color={color} size={size} />,
  });
  return [
    { name: 'index', title: tabs.articles, renderIcon: tabIcon('article') },
    { name: 'vocabulary', title: tabs.vocabulary, renderIcon: tabIcon('vocabulary') },
    { name: 'me', title: tabs.me, renderIcon: tabIcon('profile') },
    {
      name: SEARCH_TAB_NAME,
      title: tabs.search,
      accessibilityLabel: tabs.searchHint,
      role: 'search',
      preventsDefault: true,
      renderIcon: {
        nativeIcon: nativeIcon('search'),
        // The drawn magnifier comes from the app's icon set, while the native picture uses the
        // artwork's own search drawing.
        render: ({ color, size }) => (
          <AppIcon name="i-solar-rounded-magnifer-linear" color={color} size={size} />
        ),
      },
    },
  ];
}
