/*
 * Offers the choice to sign out other devices as a bordered switch. The value lives in the
 * caller's form, so nothing is revoked until that form is saved.
 */
import { SwitchRow } from '@/components/shared/list/switch-row';
import { useT } from '@/i18n';

interface RevokeSessionsToggleProps {
  value: boolean;
  onChange: (value: boolean) => void;
}

export function RevokeSessionsToggle({ value, onChange }: RevokeSessionsToggleProps) {
  const { revokeOthers, revokeOthersDetail } = useT().settings.password;
  return (
    <SwitchRow
      label={revokeOthers}
      detail={revokeOthersDetail}
      checked={value}
      onToggle={onChange}
      className="rounded-control border border-line dark:border-line-dark"
      labelClassName="text-[14px]"
    />
  );
}
