import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import type { LocalServer } from './local-server';

export interface Person {
  email: string;
  password: string;
}

export const newPerson = (name = 'mio'): Person => ({
  email: `${name}-${randomUUID().slice(0, 8)}@example.com`,
  password: `${name}-reads-every-day`,
});

/** Somebody who has signed up on another device, with the session there. */
export async function register(server: LocalServer, name?: string): Promise<Person & { token: string }> {
  const person = newPerson(name);
  const answer = await callAuth(server, 'sign-up/email', { ...person, name: person.email });
  return { ...person, token: answer.token };
}

export async function callAuth(server: LocalServer, path: string, body: object, token?: string) {
  const response = await fetch(`${server.url}/api/mobile-auth/${path}`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      origin: server.url,
      ...(token ? { authorization: `Bearer ${token}` } : {}),
    },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${path} was answered with ${response.status}: ${await response.text()}`);
  return response.json();
}

/** The code in the last mail to an address. */
export async function readMailedCode(server: LocalServer, email: string): Promise<string> {
  const response = await fetch(`${server.url}/dev/outbox.json`);
  const mails: { recipient: string; secret: string }[] = await response.json();
  const mail = mails.find(({ recipient }) => recipient === email);
  if (!mail) throw new Error(`No mail to ${email}`);
  return mail.secret;
}

/** The sign-in drawer as a person sees it. */
export function signInDrawer(page: Page) {
  const panel = page.getByRole('dialog', { name: 'Welcome back' });
  const button = (name: string) => panel.getByRole('button', { name, exact: true });
  const field = (label: string) => panel.getByLabel(label, { exact: true });
  return {
    panel,
    button,
    field,
    async signIn({ email, password }: Person): Promise<void> {
      await field('Email').fill(email);
      await field('Password').fill(password);
      await button('Sign in').click();
    },
  };
}

/** Lets the app start with a session, as if the person had signed in before. */
export const startSignedIn = (page: Page, { token }: { token: string }) =>
  page.addInitScript((session) => {
    localStorage.setItem('wendle-secure:wendle.mobile.session-token.v2', session);
  }, token);

/** Calls a procedure as that person would from another device. */
export async function callAs(
  { token }: { token: string },
  server: LocalServer,
  path: string,
  input?: object,
) {
  const response = await fetch(`${server.url}/api/rpc/app/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: JSON.stringify({ json: input }),
  });
  if (!response.ok) throw new Error(`${path} was answered with ${response.status}: ${await response.text()}`);
  return (await response.json()).json;
}

/** Saves a word, or lets go of a saved one. */
export const toggleWord = (person: { token: string }, server: LocalServer, text: string) =>
  callAs(person, server, 'bookmark/toggleVocabulary', {
    text,
    reading: '',
    definitionEn: '',
    contextDefinitionEn: '',
  });

export async function saveWords(person: { token: string }, server: LocalServer, words: string[]) {
  for (const word of words) await toggleWord(person, server, word);
}
