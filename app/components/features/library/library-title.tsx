import { WideListTitle } from '@/components/shared/layout/wide-list-page';
import { useT } from '@/i18n';

export function LibraryTitle() {
  const { eyebrow, title, description } = useT().widePages.library;
  return <WideListTitle eyebrow={eyebrow} title={title} description={description} />;
}
