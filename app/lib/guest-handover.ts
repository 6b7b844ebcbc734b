import { guestLevelStore } from '@/state/guest-level';
import { guestReadingStore } from '@/state/guest-reading';
import { currentUserId } from './current-user';
import { fastPreferenceStore } from './fast-preference-store';
import { mobileRpc } from './mobile-rpc';

interface Handover {
  /** By article, the account that is to know of it; null once it does. */
  takers: Readonly<Record<string, string | null>>;
}

const handover = fastPreferenceStore<Handover>({
  key: 'wendle.guest-handover.v1',
  defaults: { takers: {} },
  parse: ({ takers }) => ({
    takers: Object.fromEntries(
      Object.entries(takers ?? {}).filter(([, taker]) => taker === null || typeof taker === 'string'),
    ),
  }),
});

export const installGuestHandoverStorage = handover.install;

/**
 * Tells an account what was read on this device as a guest, and gives whether there was anything to tell. Each article
 * goes to one account, once: whoever signs in later gets what was read since.
 */
export async function handOverGuestReading(userId: string): Promise<boolean> {
  const chosen = await guestLevelStore.get();
  // The call goes to whoever is signed in by now.
  if (currentUserId() !== userId) return false;
  const { read, opened } = guestReadingStore.get();
  const claims = Object.fromEntries(Object.keys(read).map((articleId) => [articleId, userId]));
  handover.update(({ takers }) => ({ takers: { ...claims, ...takers } }));
  const { takers } = handover.get();
  const own = Object.entries(read).filter(([articleId]) => takers[articleId] === userId);
  if (own.length === 0) return false;

  const reads = own.map(([articleId, localDate]) => {
    const visit = opened.findLast((article) => article.articleId === articleId);
    return { articleId, localDate, level: visit?.level ?? chosen ?? undefined };
  });
  await mobileRpc.app.mobile.guest.adoptReading({ reads });
  const told = Object.fromEntries(own.map(([articleId]) => [articleId, null]));
  handover.update((before) => ({ takers: { ...before.takers, ...told } }));
  return true;
}
