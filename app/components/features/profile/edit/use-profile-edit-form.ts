import { useEffect, useRef, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useSaveProfile } from '@/lib/profile-changes';
import { uploadUserImage } from '@/lib/upload-user-image';
import { useProfile } from '@/lib/use-profile';
import { useStableCallback } from '@/lib/use-stable-callback';
import { showAlert } from '@/platform/alert';
import {
  type ImageSource,
  type PickedImage,
  pickSquareImage,
  requestImageAccess,
} from '@/platform/image-picker';
import { type ProfileSaveStage, reportProfileSaveFailure } from './profile-save-failure';

interface Draft {
  name?: string;
  bio?: string;
  picture?: PickedImage;
}

/** The profile with what the learner has changed over it: a profile that comes later replaces none of that. */
export function useProfileEditForm(onSaved?: () => void) {
  const { profile } = useProfile();
  const saveProfile = useSaveProfile();
  const [draft, setDraft] = useState<Draft>({});
  const [saving, setSaving] = useState(false);
  const lastUpload = useRef<{ uri: string; url: string }>(undefined);
  const visit = useRef(new AbortController());
  const busy = useRef(false);

  useEffect(() => {
    const controller = new AbortController();
    visit.current = controller;
    return () => controller.abort();
  }, []);

  const change = (changed: Draft) => setDraft((before) => ({ ...before, ...changed }));
  const name = draft.name ?? profile?.name ?? '';
  const bio = draft.bio ?? profile?.bio ?? '';

  const pick = async (source: ImageSource) => {
    const { signal } = visit.current;
    if (signal.aborted) return;
    const { profile: texts, common } = getMessages();
    try {
      const allowed = await requestImageAccess(source);
      if (signal.aborted) return;
      if (!allowed) {
        appToast.warning(source === 'camera' ? texts.edit.cameraDenied : texts.edit.libraryDenied);
        return;
      }
      const picture = await pickSquareImage(source);
      if (picture && !signal.aborted) change({ picture });
    } catch {
      if (!signal.aborted)
        appToast.error(source === 'library' ? texts.edit.photoUnreadable : common.retryLater);
    }
  };

  const chooseAvatar = () => {
    const { profile: texts, common } = getMessages();
    showAlert(texts.edit.changePhoto, texts.edit.photoSource, [
      { text: common.cancel, style: 'cancel' },
      { text: texts.edit.library, onPress: () => pick('library') },
      { text: texts.edit.camera, onPress: () => pick('camera') },
    ]);
  };

  /** The address of the picture to keep. One that was taken before a save failed isn't sent again. */
  const uploadSelectedAvatar = async (signal: AbortSignal): Promise<string | null> => {
    const { picture } = draft;
    if (!picture) return profile?.image ?? null;
    if (lastUpload.current?.uri !== picture.uri) {
      const { url } = await uploadUserImage(picture, signal);
      lastUpload.current = { uri: picture.uri, url };
    }
    return lastUpload.current.url;
  };

  const save = useStableCallback(async () => {
    const { signal } = visit.current;
    if (signal.aborted || busy.current || !profile) return;
    const { edit } = getMessages().profile;
    if (name.trim() === '') {
      appToast.warning(edit.nameRequired);
      return;
    }
    busy.current = true;
    setSaving(true);
    let stage: ProfileSaveStage = 'upload';
    try {
      const image = await uploadSelectedAvatar(signal);
      if (signal.aborted) return;
      stage = 'update';
      await saveProfile({ name: name.trim(), bio: bio.trim(), image });
      if (signal.aborted) return;
      setDraft({});
      appToast.success(edit.saved, { description: edit.savedDetail });
      onSaved?.();
    } catch (error) {
      if (signal.aborted) return;
      reportProfileSaveFailure(stage, error);
      appToast.error(edit.saveFailed, { description: edit.saveFailedDetail });
    } finally {
      busy.current = false;
      setSaving(false);
    }
  });

  return {
    profile,
    name,
    bio,
    avatarUri: draft.picture?.uri ?? profile?.image ?? null,
    saving,
    setName: (typed: string) => change({ name: typed }),
    setBio: (typed: string) => change({ bio: typed }),
    chooseAvatar,
    save,
  };
}
