import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { useWebLayout, WebContainer } from '@/components/shared/layout/web-columns';
import { WEB_LAYOUT } from '@/components/shared/layout/web-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useSettingsPanel } from '../settings/use-settings-panel';
import { AccountBoard } from './board/account-board';
import { IdentityCard } from './identity-card';
import { useIdentity } from './use-identity';
import { useLearningSidebar } from './use-learning-sidebar';

const SECTIONS = [
  { key: 'board', icon: 'apps' },
  { key: 'settings', icon: 'settings-outline' },
] as const satisfies { key: string; icon: AppIconName }[];

type Section = (typeof SECTIONS)[number]['key'];

/** The learner's own page in wide windows, with the settings in place. */
export function ProfileWebScreen({ active }: { active: boolean }) {
  const texts = useT().widePages.account;
  const { twoColumns, gutter, gap } = useWebLayout();
  const [selected, setSelected] = useState<Section>('board');
  const settings = useSettingsPanel();
  const { signedIn } = settings;
  const identity = useIdentity(signedIn);
  const { stats, loading } = useLearningSidebar(active);

  const content = {
    board: (
      <AccountBoard
        level={identity.level}
        sidebar={stats}
        loading={loading}
        signedIn={signedIn}
        columns={twoColumns ? 3 : 2}
      />
    ),
    settings: settings.sections,
  };
  const navigation = (
    <View role="tablist" aria-label={texts.sections} className={twoColumns ? 'gap-1' : 'flex-row gap-1'}>
      {SECTIONS.map(({ key, icon }) => (
        <SectionTab
          key={key}
          icon={icon}
          label={texts[key]}
          selected={key === selected}
          onPress={() => setSelected(key)}
        />
      ))}
    </View>
  );
  const identityCard = <IdentityCard signedIn={signedIn} identity={identity} />;
  // A section of its own starts at its top.
  const page = (
    <ScrollView
      key={selected}
      showsVerticalScrollIndicator={false}
      className="min-w-0 flex-1"
      contentContainerStyle={{
        paddingTop: twoColumns ? 20 : 16,
        paddingBottom: 40,
        paddingHorizontal: twoColumns ? 0 : gutter,
      }}
    >
      {content[selected]}
    </ScrollView>
  );

  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      {twoColumns ? (
        <WebContainer className="flex-1 flex-row" style={{ gap }}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={{ width: WEB_LAYOUT.accountNav, flexGrow: 0, flexShrink: 0 }}
            contentContainerStyle={{ paddingTop: 20, paddingBottom: 40, gap: 20 }}
          >
            {identityCard}
            {navigation}
          </ScrollView>
          {page}
        </WebContainer>
      ) : (
        <>
          <View className="gap-3 pt-4" style={{ paddingHorizontal: gutter }}>
            {identityCard}
            {navigation}
          </View>
          {page}
        </>
      )}
      {settings.drawers}
    </View>
  );
}

interface SectionTabProps {
  icon: AppIconName;
  label: string;
  selected: boolean;
  onPress: () => void;
}

function SectionTab({ icon, label, selected, onPress }: SectionTabProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      onPress={onPress}
      className={cn(
        'h-11 flex-row items-center gap-3 rounded-control px-3.5 active:opacity-70',
        selected && 'bg-elevated dark:bg-elevated-dark',
      )}
    >
      <AppIcon name={icon} size={18} color={selected ? 'ink' : 'muted'} />
      <Text
        numberOfLines={1}
        className={cn(
          'text-[15px]',
          selected ? 'font-bold text-ink dark:text-ink-dark' : 'font-medium text-muted dark:text-muted-dark',
        )}
      >
        {label}
      </Text>
    </Pressable>
  );
}
