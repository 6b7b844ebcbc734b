import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Mail, Outbox } from '../auth/outbox';
import { isFromThisMachine } from '../http/request-origin';
import { sendHtml, sendJson, sendText } from '../http/send';
import { escapeHtml, page } from './page';

/** The mails with their codes and links, for whoever sits at this machine; `.json` gives them to a script. */
export async function answerOutbox(
  outbox: Outbox,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) {
  if (!isFromThisMachine(request))
    return sendText(response, 403, 'Open this page on the machine that runs the server.');
  response.setHeader('cache-control', 'no-store');
  const mails = await outbox.list();
  if (url.pathname.endsWith('.json')) return sendJson(response, 200, mails);
  sendHtml(
    response,
    200,
    page({ title: 'Outbox', body: mails.map(mailHtml).join('') || '<p>No mail yet.</p>' }),
  );
}

function mailHtml({ recipient, subject, text, createdAt }: Mail): string {
  return `<article><h2>${escapeHtml(subject)}</h2><p>${escapeHtml(text)}</p>
    <p><small>To ${escapeHtml(recipient)}, ${escapeHtml(createdAt)}</small></p></article>`;
}
