import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { ListRow } from '@/components/shared/list/list-row';
import { Sheet } from '@/components/shared/sheet/sheet';
import { useT } from '@/i18n';
import { supportMailLink } from '@/lib/support-mail';
import { openLink } from '@/platform/links';
import { useFeatureGate } from '../auth/use-feature-gate';

interface HelpFeedbackSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** The two ways to reach the makers. */
export function HelpFeedbackSheet({ visible, onClose }: HelpFeedbackSheetProps) {
  const { help, signIn } = useT().feedback;
  const { push } = useRouter();
  const { requireSignIn } = useFeatureGate();
  const report = (close: () => Promise<void>) =>
    requireSignIn(signIn, () => close().then(() => push('/feedback')), { closeFirst: close });
  const writeMail = async (close: () => Promise<void>) => {
    await close();
    // Not every device has a mail app.
    await openLink(supportMailLink(help.mailSubject)).catch(() => {});
  };
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={help.title}
      subtitle={help.subtitle}
      closeLabel={help.close}
      className="px-1"
    >
      {({ close }) => (
        <View>
          <ListRow
            icon="bug-outline"
            tone="danger"
            title={help.report}
            detail={help.reportDetail}
            onPress={() => report(close)}
          />
          <ListRow
            icon="megaphone-outline"
            tone="info"
            title={help.contact}
            detail={help.contactDetail}
            onPress={() => writeMail(close)}
          />
        </View>
      )}
    </Sheet>
  );
}
