import { fireEvent, render, screen } from '@testing-library/react';
import type { Ref } from 'react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { CelebrationContent } from './celebration-content';
import { CelebrationModal } from './celebration-modal';

vi.mock('@/lib/audio/sound-effects', () => ({ useSfx: () => () => {} }));
vi.mock('./celebration-body', () => ({
  CelebrationBody: () => null,
  CelebrationFooter: ({ ref }: { ref: Ref<View> }) => (
    <View ref={ref}>
      <button type="button" aria-label="Continue" />
    </View>
  ),
}));

const content: CelebrationContent = { icon: 'trophy', tone: 'success', title: '', stats: [], streak: null };

const endFade = () => {
  for (const part of document.querySelectorAll('div')) fireEvent.animationEnd(part);
};

test('the focus goes to the way on, and back to where it was once all has faded out', () => {
  const page = (shown: boolean) => (
    <>
      <button type="button" aria-label="Today" />
      <CelebrationModal content={shown ? content : null} onClose={() => {}} />
    </>
  );
  const { rerender } = render(page(false));
  const opener = screen.getByLabelText('Today');
  opener.focus();
  rerender(page(true));
  endFade();
  expect(document.activeElement).toBe(screen.getByLabelText('Continue'));
  rerender(page(false));
  endFade();
  expect(document.activeElement).toBe(opener);
});
