import { useEffect, useState } from 'react';
import { authorizedMediaHeaders, mobileRpc, resolveApiUrl } from '@/lib/mobile-rpc';
import { cacheFiles } from '@/platform/files';
import { abortError } from '@/platform/http';
import { type TopicHandoutInput, type TopicHandoutVersion, topicHandoutKey } from './handout-options';

interface HandoutFile {
  uri: string;
  name: string;
}

interface LastHandout {
  key: string;
  path: string;
  version: TopicHandoutVersion;
}

/** The last one of each topic, for as long as the app runs. */
const lastHandouts = new Map<string, LastHandout>();

/** Lets the server make a handout and fetches it. Whoever aborts it leaves no file behind. */
export async function createTopicHandoutFile(
  input: TopicHandoutInput,
  signal: AbortSignal,
): Promise<HandoutFile & { remainingToday: number }> {
  const made = await mobileRpc.app.mobile.topicHandout.render(input, { signal });
  const address = resolveApiUrl(made.path);
  const headers = await authorizedMediaHeaders(address);
  if (signal.aborted) throw abortError();
  const name = handoutFileName(made.fileName);
  const path = `topic-handouts/${Date.now()}/${name}`;
  await cacheFiles.download(address, path, { headers, signal });
  if (signal.aborted) {
    await cacheFiles.remove(path);
    throw abortError();
  }
  const uri = (await cacheFiles.sizeOf(path)) > 0 ? await cacheFiles.addressOf(path) : null;
  if (!uri) throw new Error('Empty handout PDF');
  lastHandouts.set(input.slug, { key: topicHandoutKey(input), path, version: input.version ?? 'bilingual' });
  return { uri, name, remainingToday: made.remainingToday };
}

/** The server's name for a file must not lead out of its folder. */
export function handoutFileName(told: string): string {
  const name = (told.split(/[/\\]/).at(-1) ?? '').replace(/\p{Cc}/gu, '').replace(/^[.\s]+/, '');
  return name || 'handout.pdf';
}

/** The topic's last handout, if it is the one that was asked for and its file is still there. */
export function useLastHandout(input: TopicHandoutInput, isMaking: boolean) {
  const [found, setFound] = useState<(HandoutFile & LastHandout) | null>(null);
  const { slug } = input;
  const key = topicHandoutKey(input);
  useEffect(() => {
    const last = lastHandouts.get(slug);
    if (isMaking || last?.key !== key) return;
    let isCurrent = true;
    cacheFiles.addressOf(last.path).then(
      (uri) => {
        const name = last.path.split('/').at(-1) ?? '';
        if (isCurrent) setFound(uri ? { ...last, uri, name } : null);
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [slug, key, isMaking]);
  return !isMaking && found?.key === key ? found : null;
}
