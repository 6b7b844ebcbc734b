import { readFileSync } from 'node:fs';
import { escapeHtml, page } from './page';

/** Pages that stand without the app. */
export const PLAIN_PAGES: Record<string, string> = {
  '/about': page({
    title: 'About Wendle',
    body: `<p>Wendle teaches Japanese through short stories, written for every JLPT level from N5 to N1.</p>
<p>This server runs on your own machine, for trying the app and building it. It is not a public service.</p>
<h2 id="data-sources">Data sources and credits</h2>
${credits()}`,
  }),
  '/privacy': page({
    title: 'Privacy',
    body: `<p>This server runs on your own machine and keeps everything in its data folder: your account, what you
read and looked up, your saved words, pictures that you upload, what is used in the app, and reports of errors in it.</p>
<p>Nothing is sent anywhere else, but for one post: “Retell a film that has no words” is about a film on YouTube. Opening
the post loads the film’s picture from there, and pressing the picture opens the film.</p>
<p>No mail leaves the machine either: codes and links are listed in the <a href="/dev/outbox">outbox</a>.</p>
<p>Deleting your account in the app deletes all that belongs to it. Texts that were read aloud, reports of errors and
counts of what is used in the app stay until the data folder is deleted. Stop the server before you delete that folder:
what it saves afterwards is lost.</p>`,
  }),
  '/terms': page({
    title: 'Terms',
    body: `<p>This server and its stories are there for trying the app and building it, as they are and without any
promise that they are free of mistakes.</p>`,
  }),
  '/android': page({
    title: 'Wendle for Android',
    body: '<p><a href="/android/latest.apk">Download the package</a>, then open it on your phone to install it.</p>',
  }),
};

/** The rows of the notice's table. */
function credits(): string {
  const notice = readFileSync(new URL('../../../NOTICE.md', import.meta.url), 'utf8');
  const [, , ...rows] = notice.split('\n').filter((line) => line.startsWith('|'));
  return rows
    .map((row) => {
      const [, what, from, licence] = row.split('|').map(toHtml);
      return `<article><strong>${what}</strong><br>${from}<br>Licence: ${licence}</article>`;
    })
    .join('\n');
}

function toHtml(markdown: string): string {
  return escapeHtml(markdown.trim())
    .replace(/`([^`]+)`/g, '<code>$1</code>')
    .replace(/\[([^\]]+)\]\((https:[^)]+)\)/g, '<a href="$2">$1</a>');
}
