import { View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { StateView } from '@/components/shared/status/state-view';
import { useI18n, useT } from '@/i18n';
import type { AppLocale } from '@/i18n/app-locales';

/** Screens that are still to be built: each has its place, its title and the way back. */
export const TranslationComparisonScreen = () => <Coming title={useT().toolScreens.comparison.title} />;

function Coming({ title }: { title: string }) {
  const { locale } = useI18n();
  return (
    <StackScreen title={title}>
      <View className="py-10">
        <StateView title={title} detail={COMING[locale]} icon="book-outline" />
      </View>
    </StackScreen>
  );
}

const COMING: Record<AppLocale, string> = {
  en: 'We are still building this page.',
  zh: '这个页面还在开发中。',
  'zh-Hant': '這個頁面還在開發中。',
  ko: '아직 만들고 있는 페이지입니다.',
  fr: 'Cette page est encore en construction.',
  es: 'Todavía estamos construyendo esta página.',
};
