import { useState } from 'react';
import { IconButton } from '@/components/shared/button/icon-button';
import { useT } from '@/i18n';
import { ReviewSettingsSheet } from './review-settings-sheet';

export function ReviewSettingsButton({ onOpen }: { onOpen?: () => void }) {
  const [shown, setShown] = useState(false);
  return (
    <>
      <IconButton
        name="tuning"
        variant="surface"
        accessibilityLabel={useT().review.settings.open}
        onPress={() => {
          onOpen?.();
          setShown(true);
        }}
      />
      <ReviewSettingsSheet visible={shown} onClose={() => setShown(false)} />
    </>
  );
}
