import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { profileKey } from '@/lib/profile-changes';
import { useProfileEditForm } from './use-profile-edit-form';

const { user, upload, device, toast, reportError } = vi.hoisted(() => ({
  user: { getProfile: vi.fn(), updateProfile: vi.fn() },
  upload: vi.fn(),
  device: { requestImageAccess: vi.fn(), pickSquareImage: vi.fn(), showAlert: vi.fn() },
  toast: { success: vi.fn(), error: vi.fn(), warning: vi.fn() },
  reportError: vi.fn(),
}));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { user } }, isUnauthorized: () => false }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => ({ user: { id: 'mio' } }) }));
vi.mock('@/lib/upload-user-image', () => ({ uploadUserImage: upload }));
vi.mock('@/lib/error-reporting', () => ({ reportError }));
vi.mock('@/platform/image-picker', () => device);
vi.mock('@/platform/alert', () => device);
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: toast }));

const mio = { name: 'Mio', bio: 'I read.', image: 'https://wendle.test/old.jpg' };

beforeEach(() => {
  vi.resetAllMocks();
  device.requestImageAccess.mockResolvedValue(true);
  device.pickSquareImage.mockResolvedValue({ uri: 'file:///new.jpg' });
  upload.mockResolvedValue({ url: 'https://wendle.test/new.jpg' });
  user.updateProfile.mockImplementation(async (change) => change);
});

function profileForm({ loaded = true } = {}) {
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  const arrive = () => client.setQueryData(profileKey('mio'), mio);
  if (loaded) arrive();
  else user.getProfile.mockReturnValue(new Promise(() => {}));
  const onSaved = vi.fn();
  const { result, unmount } = renderHook(() => useProfileEditForm(onSaved), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  /** Answers the question for the picture's source. */
  const choose = (source: string) =>
    act(async () => {
      result.current.chooseAvatar();
      const [, , buttons] = device.showAlert.mock.lastCall ?? [];
      await buttons.find(({ text }: { text: string }) => text === source).onPress();
    });
  return { form: () => result.current, arrive, choose, onSaved, unmount };
}

test('what was typed before the profile came stays', async () => {
  const { form, arrive } = profileForm({ loaded: false });
  act(() => form().setName('Mio Sato'));
  await act(() => form().save());
  expect(user.updateProfile).not.toHaveBeenCalled();
  arrive();
  await waitFor(() => expect(form().bio).toBe('I read.'));
  expect(form()).toMatchObject({ name: 'Mio Sato', avatarUri: mio.image });
});

test('a picture that was taken before a save failed is not sent again', async () => {
  const { form, choose, onSaved } = profileForm();
  await choose('Take a photo');
  act(() => form().setName(' Mio Sato '));
  user.updateProfile.mockRejectedValueOnce(Object.assign(new Error('Busy'), { code: 'BUSY', status: 503 }));
  await act(() => form().save());
  expect(reportError.mock.calls).toMatchObject([
    [{ message: 'profile.save stage=update [BUSY 503]: Busy' }, { source: 'app.profile' }],
  ]);
  expect(toast.error).toHaveBeenCalledOnce();
  expect(form()).toMatchObject({ name: ' Mio Sato ', avatarUri: 'file:///new.jpg', saving: false });

  await act(() => form().save());
  expect(upload).toHaveBeenCalledOnce();
  expect(user.updateProfile).toHaveBeenLastCalledWith({
    name: 'Mio Sato',
    bio: 'I read.',
    image: 'https://wendle.test/new.jpg',
  });
  expect(onSaved).toHaveBeenCalledOnce();
  expect(form()).toMatchObject({ name: 'Mio Sato', avatarUri: 'https://wendle.test/new.jpg' });
});

test('an empty name is not sent', async () => {
  const { form } = profileForm();
  act(() => form().setName('  '));
  await act(() => form().save());
  expect(toast.warning).toHaveBeenCalledWith("Your name can't be empty");
  expect(user.updateProfile).not.toHaveBeenCalled();
});

test('a refused permission and a failing picker are told, and change nothing', async () => {
  const { form, choose } = profileForm();
  device.requestImageAccess.mockResolvedValueOnce(false);
  await choose('Choose from library');
  expect(toast.warning).toHaveBeenCalledWith('Allow photo access to choose a profile photo');
  expect(device.pickSquareImage).not.toHaveBeenCalled();
  device.pickSquareImage.mockRejectedValueOnce(new Error('No camera'));
  await choose('Take a photo');
  device.pickSquareImage.mockRejectedValueOnce(new Error('Not a picture'));
  await choose('Choose from library');
  expect(toast.error.mock.calls).toEqual([
    ['Please try again later.'],
    ["This photo can't be read. Choose another one."],
  ]);
  expect(form().avatarUri).toBe(mio.image);
});

test('a form that was left says nothing more', async () => {
  const { form, choose, onSaved, unmount } = profileForm();
  await choose('Take a photo');
  upload.mockImplementation(async () => {
    unmount();
    throw new Error('Aborted');
  });
  await act(() => form().save());
  expect([toast.error, reportError, user.updateProfile, onSaved].flatMap((told) => told.mock.calls)).toEqual(
    [],
  );
});
