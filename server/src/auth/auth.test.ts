import { sql } from 'kysely';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openDatabase } from '../database/open-database';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const PASSWORD = 'correct horse';

async function readCode(email: string, type: 'sign-in' | 'forget-password' = 'sign-in'): Promise<string> {
  const path = type === 'sign-in' ? 'send-verification-otp' : 'request-password-reset';
  await server.authenticate(`email-otp/${path}`, { email, type });
  return (await server.latestMail(email))?.secret ?? '';
}

const otherCode = (code: string) => (code === '000000' ? '000001' : '000000');

test('a new account is signed in, in the language it signed up with, by either form of its token', async () => {
  const { body, headers } = await server.authenticate('sign-up/email', {
    email: 'Aki@Example.com',
    password: PASSWORD,
    name: 'Aki',
    signupLanguage: 'fr',
  });
  const signedToken = headers.get('set-auth-token') ?? '';
  expect(signedToken).not.toBe(body.token);
  for (const token of [body.token, signedToken]) {
    expect(await server.as(token).app.user.getProfile()).toMatchObject({
      email: 'aki@example.com',
      primaryLanguage: 'fr',
      hasCredential: true,
    });
  }
  const cookie = `better-auth.session_token=${encodeURIComponent(signedToken)}`;
  const byCookie = await fetch(`${server.address}/api/mobile-auth/get-session`, { headers: { cookie } });
  expect(await byCookie.json()).toBeNull();
});

test('many sign-ups at once keep nobody waiting', async () => {
  const { app } = server.as(await server.signUp('first@example.com'));
  let signedUp = 0;
  const signUps = Array.from({ length: 8 }, async (_, index) => {
    await server.signUp(`crowd-${index}@example.com`);
    signedUp++;
  });
  await fetch(`${server.address}/consent`);
  await app.user.getProfile();
  expect(signedUp).toBeLessThan(4);
  await Promise.all(signUps);
});

test('refusals carry the code that the sign-in form acts on', async () => {
  const token = await server.signUp('taken@example.com');
  const cases: [path: string, body: object, status: number, code: string][] = [
    [
      'sign-in/email',
      { email: 'taken@example.com', password: 'wrong horse' },
      401,
      'INVALID_EMAIL_OR_PASSWORD',
    ],
    ['sign-in/email', { email: 'nobody@example.com', password: PASSWORD }, 401, 'INVALID_EMAIL_OR_PASSWORD'],
    [
      'sign-up/email',
      { email: 'taken@example.com', password: PASSWORD, name: 'B' },
      422,
      'USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL',
    ],
    ['sign-up/email', { email: 'new@example.com', password: 'short', name: 'B' }, 400, 'PASSWORD_TOO_SHORT'],
    [
      'sign-up/email',
      { email: 'new@example.com', password: 'x'.repeat(129), name: 'B' },
      400,
      'PASSWORD_TOO_LONG',
    ],
    [
      'email-otp/send-verification-otp',
      { email: 'nobody@example.com', type: 'sign-in' },
      404,
      'USER_NOT_FOUND',
    ],
    ['email-otp/request-password-reset', { email: 'nobody@example.com' }, 404, 'USER_NOT_FOUND'],
    [
      'change-password',
      { currentPassword: 'wrong horse', newPassword: 'battery staple' },
      400,
      'INVALID_PASSWORD',
    ],
    [
      'change-email',
      { newEmail: 'First@example.com', callbackURL: '/' },
      422,
      'USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL',
    ],
    ['delete-user', {}, 400, 'INVALID_PASSWORD'],
    ['delete-user', { password: 'wrong horse' }, 400, 'INVALID_PASSWORD'],
    ['list-sessions', {}, 404, 'NOT_FOUND'],
  ];
  for (const [path, body, status, code] of cases) {
    const answer = await server.authenticate(path, body, path.startsWith('sign') ? undefined : token);
    expect([path, answer.status, answer.body.code]).toEqual([path, status, code]);
  }
});

test('a code signs in once, within ten minutes and three tries', async () => {
  const email = 'codes@example.com';
  await server.signUp(email);
  const enter = async (otp: string) => (await server.authenticate('sign-in/email-otp', { email, otp })).body;

  const code = await readCode(email);
  expect(await enter(otherCode(code))).toMatchObject({ code: 'INVALID_OTP' });
  expect(await enter(code)).toMatchObject({ user: { email } });
  expect(await enter(code)).toMatchObject({ code: 'INVALID_OTP' });
  expect((await server.authenticate('sign-in/email', { email, password: PASSWORD })).status).toBe(200);

  const tried = await readCode(email);
  for (let tries = 0; tries < 3; tries++) await enter(otherCode(tried));
  expect(await enter(tried)).toMatchObject({ code: 'TOO_MANY_ATTEMPTS' });

  const late = await readCode(email);
  const database = openDatabase(server.dataFolder);
  await database
    .updateTable('verification')
    .set({ expiresAt: new Date(Date.now() - 1000).toISOString() })
    .where('identifier', 'like', `%${email}`)
    .execute();
  await database.destroy();
  expect(await enter(late)).toMatchObject({ code: 'OTP_EXPIRED' });

  await readCode(email);
  await readCode(email);
  const sixth = await server.authenticate('email-otp/send-verification-otp', { email, type: 'sign-in' });
  expect([sixth.status, sixth.body.message]).toEqual([429, expect.stringContaining('emails were requested')]);
});

test('an account without a password is sent to codes until it sets one', async () => {
  const email = 'codes-only@example.com';
  await server.signUp(email);
  const database = openDatabase(server.dataFolder);
  const user = database.selectFrom('user').select('id').where('email', '=', email);
  await database.deleteFrom('account').where('userId', '=', user).execute();
  await database.destroy();

  const signIn = () => server.authenticate('sign-in/email', { email, password: 'battery staple' });
  expect((await signIn()).body.code).toBe('PASSWORD_NOT_SET');
  const { token } = (await server.authenticate('sign-in/email-otp', { email, otp: await readCode(email) }))
    .body;
  await server.as(token).app.user.setPassword({ newPassword: 'battery staple' });
  expect((await signIn()).status).toBe(200);
  await expect(server.as(token).app.user.setPassword({ newPassword: 'other staple' })).rejects.toMatchObject({
    code: 'BAD_REQUEST',
  });
});

test('a reset code sets a new password and signs every device out', async () => {
  const email = 'forgot@example.com';
  const token = await server.signUp(email);
  const otp = await readCode(email, 'forget-password');
  const answer = await server.authenticate('email-otp/reset-password', {
    email,
    otp,
    password: 'battery staple',
  });
  expect([answer.status, answer.body.token]).toEqual([200, undefined]);
  expect((await server.authenticate('get-session', undefined, token)).body).toBeNull();
  expect((await server.authenticate('sign-in/email', { email, password: PASSWORD })).status).toBe(401);
  expect((await server.authenticate('sign-in/email', { email, password: 'battery staple' })).status).toBe(
    200,
  );
});

test('a new address holds once its link is opened, and the link works once', async () => {
  const token = await server.signUp('old@example.com');
  const changeTo = (newEmail: string) =>
    server.authenticate('change-email', { newEmail, callbackURL: '/' }, token);
  await changeTo('new-address@example.com');
  expect((await server.as(token).app.user.getProfile()).email).toBe('old@example.com');
  const mail = await server.latestMail('new-address@example.com');
  expect(await (await fetch(mail?.secret ?? '')).text()).toContain('Your new email address is confirmed');
  expect((await server.as(token).app.user.getProfile()).email).toBe('new-address@example.com');

  await changeTo('old@example.com');
  await fetch((await server.latestMail('old@example.com'))?.secret ?? '');
  expect((await fetch(mail?.secret ?? '')).status).toBe(400);
  expect((await server.as(token).app.user.getProfile()).email).toBe('old@example.com');

  const broken = `${mail?.secret.replace('&language=en', '&language=fr').replace('token=', 'token=x')}`;
  expect(await (await fetch(broken)).text()).toContain('Ce lien ne fonctionne plus');
});

test('a device that was signed out is nobody from then on', async () => {
  const email = 'devices@example.com';
  const phone = await server.signUp(email);
  const tablet = (await server.authenticate('sign-in/email', { email, password: PASSWORD })).body.token;
  const sessions = await server.as(phone).app.user.getSessions();
  const other = sessions.find((session) => !session.isCurrent);

  const stranger = await server.signUp('stranger@example.com');
  await expect(
    server.as(stranger).app.user.revokeSession({ sessionId: other?.id ?? '' }),
  ).rejects.toMatchObject({
    code: 'NOT_FOUND',
  });
  await server.as(phone).app.user.revokeSession({ sessionId: other?.id ?? '' });
  await expect(server.as(tablet).app.user.getProfile()).rejects.toMatchObject({ code: 'UNAUTHORIZED' });

  const database = openDatabase(server.dataFolder);
  await sql`CREATE TRIGGER full BEFORE DELETE ON session BEGIN SELECT raise(FAIL, 'disk is full'); END`.execute(
    database,
  );
  expect((await server.authenticate('sign-out', {}, phone)).status).toBe(500);
  await sql`DROP TRIGGER full`.execute(database);
  await database.destroy();
  expect((await server.authenticate('sign-out', {}, phone)).status).toBe(200);
  expect((await server.authenticate('get-session', undefined, phone)).body).toBeNull();
});

test('a deleted account leaves nothing behind, and its address is free again', async () => {
  const email = 'leaving@example.com';
  const token = await server.signUp(email);
  await readCode(email);
  await readCode(email, 'forget-password');
  await server.authenticate('change-email', { newEmail: 'next@leaving.example.com' }, token);
  expect((await server.authenticate('delete-user', { password: PASSWORD }, token)).status).toBe(200);
  expect((await server.authenticate('get-session', undefined, token)).body).toBeNull();
  const database = openDatabase(server.dataFolder);
  for (const { name } of await database.introspection.getTables()) {
    const { rows } = await sql`SELECT * FROM ${sql.table(name)}`.execute(database);
    expect([name, JSON.stringify(rows)]).toEqual([name, expect.not.stringContaining('leaving')]);
  }
  await database.destroy();
  await server.signUp(email);
});

test("a guest's account is a member, not a user, and outlives a sign-in", async () => {
  const guest = await server.startGuest();
  expect((await server.authenticate('get-session', undefined, guest)).body.user.isAnonymous).toBe(true);
  await expect(server.as(guest).app.user.getProfile()).rejects.toMatchObject({ code: 'UNAUTHORIZED' });
  await server.signUp('was-guest@example.com');
  await server.authenticate('sign-in/email', { email: 'was-guest@example.com', password: PASSWORD }, guest);
  expect((await server.authenticate('get-session', undefined, guest)).body.user.isAnonymous).toBe(true);
});
