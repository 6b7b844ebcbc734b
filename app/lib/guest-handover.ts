import type { ContractInputs } from '@wendle/common/contract';
import { guestLevelStore } from '@/state/guest-level';
import { GUEST_READ_LIMIT, guestReadingStore } from '@/state/guest-reading';
import { guestTextStore, readWithoutText } from '@/state/guest-texts';
import { currentUserId } from './current-user';
import { fastPreferenceStore } from './fast-preference-store';
import { mobileRpc } from './mobile-rpc';

type GuestRead = ContractInputs['app']['mobile']['guest']['adoptReading']['reads'][number];

interface Handover {
  /** By what was read, the account that is to know of it; null once it does. */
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
 * Tells an account what was read on this device as a guest, and gives whether there was anything to tell. Each day of a
 * text goes to one account, once: whoever signs in later gets what was read since.
 */
export async function handOverGuestReading(userId: string): Promise<boolean> {
  const chosen = await guestLevelStore.get();
  // The call goes to whoever is signed in by now.
  if (currentUserId() !== userId) return false;
  const read = readByGuest();
  const claims = Object.fromEntries(read.map(([name]) => [name, userId]));
  handover.update(({ takers }) => ({ takers: { ...claims, ...takers } }));
  const { takers } = handover.get();
  // One call takes no more; the next one tells the rest.
  const own = read.filter(([name]) => takers[name] === userId).slice(0, GUEST_READ_LIMIT);
  if (own.length === 0) return false;

  const reads = own.map(([, text]) => text);
  await mobileRpc.app.mobile.guest.adoptReading({ reads, level: chosen ?? undefined });
  const told = Object.fromEntries(own.map(([name]) => [name, null]));
  handover.update((before) => ({ takers: { ...before.takers, ...told } }));
  return true;
}

/** What there is to tell, by the names under which the takers are kept. */
function readByGuest(): [name: string, read: GuestRead][] {
  const reading = guestReadingStore.get();
  const texts = guestTextStore.get();
  // That of the text which was opened on the day, or else of the last one that is known.
  const levelOf = (articleId: string, day: string) => {
    const visits = [...reading.opened, ...texts].filter((visit) => visit.articleId === articleId);
    return (visits.find(({ date }) => date === day) ?? visits.at(-1))?.level;
  };
  const named = new Set<string>();
  // A text's first day goes by the text alone: there was a time when no other was noted.
  const nameOf = (text: string, day: string) => {
    const name = named.has(text) ? `${text} ${day}` : text;
    named.add(text);
    return name;
  };
  return [
    ...readWithoutText(reading, texts).map(([articleId, localDate]): [string, GuestRead] => [
      articleId,
      { articleId, localDate, level: levelOf(articleId, localDate) },
    ]),
    ...texts.map(({ articleId, date, level }): [string, GuestRead] => [
      nameOf(`${articleId} ${level}`, date),
      { articleId, localDate: date, level },
    ]),
  ];
}
