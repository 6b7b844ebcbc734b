/*
 * Gives each kind of toast a button that shows it. The buttons are drawn from the toasts map,
 * whose keys serve as label and React key, in the order in which the entries are written.
 */
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { appToast } from '@/components/shared/toast/app-toast';
import { Specimen } from './specimen';

/**
 * Pressing the action shows a second toast, which makes the press visible.
 */
const undo = { label: 'Undo', onClick: () => appToast.info('Undone') };

const toasts: Record<string, () => void> = {
  info: () => appToast.info('New stories arrive at six o’clock'),
  success: () => appToast.success('“読書” added to your words', { duration: 6000, action: undo }),
  warning: () => appToast.warning('You have read this one', { description: 'It counts once a day.' }),
  error: () =>
    appToast.error('Couldn’t save your reading settings', {
      description: 'The filters still apply until you close the app.',
    }),
  custom: () => appToast.custom('Three days in a row'),
  loading: () => appToast.loading('Making your worksheet'),
  // The promise is made inside the function, so each press starts its own wait of 1.5 seconds.
  // setTimeout hands its third argument, 12, to resolve.
  promise: () =>
    appToast.promise(new Promise((resolve) => setTimeout(resolve, 1500, 12)), {
      loading: 'Making your worksheet',
      // Receives the resolved value: 12 gives “12 pages are ready”.
      success: (pages) => `${pages} pages are ready`,
      error: 'The worksheet failed',
    }),
  dismiss: () => appToast.dismiss(),
};

export function ToastsPage() {
  return (
    <Specimen name="appToast" className="flex-row flex-wrap">
      {Object.entries(toasts).map(([name, show]) => (
        <ChunkyButton key={name} variant="outline" label={name} onPress={show} />
      ))}
    </Specimen>
  );
}
