/*
 * Closes the settings with the legal pages, the ways to get in touch, the deletion of the account
 * and a footnote. Pages and mail links all go through openUrl, which turns a failure into a toast.
 * The row for rating the app is shown on iOS only and takes its own route through openStoreReview.
 */
import { site } from '@wendle/common';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { supportMailLink } from '@/lib/support-mail';
import { APP_PLATFORM } from '@/platform/application';
import { openLink } from '@/platform/links';
import { openStoreReview } from '../../store-review/open-store-review';
import { SettingsRow } from '../settings-row';
import { SettingsSection } from '../settings-section';

interface SettingsAboutSectionsProps {
  /**
   * Decides only about the section with the deletion row; the rows above it are there for guests
   * too.
   */
  signedIn: boolean;
  /**
   * Called by the press on the deletion row. Nothing is deleted in this component, so asking for
   * confirmation is up to whoever passes this in.
   */
  onConfirmDeleteAccount: () => void;
}

export function SettingsAboutSections({ signedIn, onConfirmDeleteAccount }: SettingsAboutSectionsProps) {
  const { sections, about, deleteAccount, syncFootnote } = useT().settings;
  return (
    <>
      <SettingsSection title={sections.about}>
        <SettingsRow
          icon="document-text-outline"
          iconTone="info"
          label={about.terms}
          onPress={() => openUrl(`${site.url}/terms`)}
        />
        <SettingsRow
          icon="lock-closed-outline"
          iconTone="success"
          label={about.privacy}
          onPress={() => openUrl(`${site.url}/privacy`)}
        />
        <SettingsRow
          icon="book-outline"
          iconTone="info"
          label={about.dataSources}
          onPress={() => openUrl(`${site.url}/about#data-sources`)}
        />
        {APP_PLATFORM === 'ios' && (
          <SettingsRow
            icon="star"
            iconTone="warning"
            label={about.rate}
            onPress={() => openStoreReview('settings')}
          />
        )}
        <SettingsRow
          icon="chatbubble-ellipses-outline"
          iconTone="accent"
          label={about.feedback}
          onPress={() => openUrl(supportMailLink(about.reviewMailSubject))}
        />
        <SettingsRow
          icon="help-circle-outline"
          label={about.faq}
          onPress={() => openUrl(supportMailLink(about.faqMailSubject))}
        />
      </SettingsSection>
      {signedIn && (
        <SettingsSection title={sections.data}>
          <SettingsRow
            destructive
            icon="trash"
            iconTone="danger"
            label={deleteAccount.label}
            value={deleteAccount.detail}
            onPress={onConfirmDeleteAccount}
          />
        </SettingsSection>
      )}
      <Text className="text-center text-[12px] text-muted dark:text-muted-dark">{syncFootnote}</Text>
    </>
  );
}

/**
 * Stands below the component that uses it, which works because it is first called on a press,
 * after the module has been evaluated. It catches the rejection itself, so the rows can ignore the
 * promise, and it reads the messages only when the toast is due.
 */
const openUrl = (url: string) =>
  openLink(url).catch(() => appToast.error(getMessages().common.pageUnavailable));
