/*
 * Tests signing in, signing up and signing out, first from the drawer on the home page and then
 * from `/me`. Both groups begin as a guest: one `beforeEach` opens the drawer, the other only
 * loads the page, and a local `signIn` then runs the drawer and waits for the profile. Routes and
 * gates make the server fail, wait or stay silent, while `callAuth` changes a session or tries a
 * password apart from the page. What the browser stores and shows is searched for traces of
 * someone who has left.
 */
import type { Page, Route } from '@playwright/test';
import { DESKTOP } from './playwright.config';
import { callAuth, newPerson, type Person, readMailedCode, register, signInDrawer } from './support/accounts';
import { leaveAndReturn } from './support/device';
import { atRest, drag } from './support/finger';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const toast = (page: Page, text: string) =>
  page.getByRole('status').or(page.getByRole('alert')).getByText(text);

test.describe('in the app', () => {
  test.use({ viewport: DESKTOP });

  const signInOffer = (page: Page) => page.getByRole('button', { name: /^Start a streak/ });
  // Appears after signing in, so the tests take it as the sign of success; the offer above stands
  // for a guest.
  const streak = (page: Page) => page.getByRole('group', { name: /day streak/ });

  test.beforeEach(async ({ page }) => {
    await page.goto('/');
    await signInOffer(page).click();
    await expect(signInDrawer(page).panel).toBeVisible();
  });

  test('a learner signs up and is still signed in after a restart', async ({ page }) => {
    const { email, password } = newPerson();
    const { panel, button, field } = signInDrawer(page);
    await button('Sign up').click();
    await field('Email').fill(` ${email} `);
    // Seven characters, one short of the required eight.
    await field('Password').fill(password.slice(0, 7));
    await button('Sign up and sign in').click();
    await expect(toast(page, 'The password needs at least 8 characters')).toBeVisible();
    await field('Password').fill(password);
    await page.keyboard.press('Enter');
    await expect(toast(page, 'Account created')).toBeVisible();
    await expect(panel).toHaveCount(0);
    await expect(streak(page)).toBeVisible();

    await page.reload();
    await expect(streak(page)).toBeVisible();
    await expect(signInOffer(page)).toHaveCount(0);
  });

  test('a mailed code signs in, however it is pasted', async ({ page, server }) => {
    const { email } = await register(server);
    const { panel, button, field } = signInDrawer(page);
    await button('Email code').click();
    await field('Email').fill(email);
    await button('Send code').click();
    await expect(page.getByText(`Code sent to ${email}`)).toBeVisible();
    await expect(panel.getByRole('button', { name: /^Resend in \d+ s$/ })).toBeDisabled();

    await field('Email code').fill('000000');
    await button('Verify and sign in').click();
    await expect(toast(page, "Couldn't sign in")).toBeVisible();
    await expect(field('Email code')).toHaveValue('000000');

    await field('Email code').fill(`  ${await readMailedCode(server, email)} `);
    await button('Verify and sign in').click();
    await expect(streak(page)).toBeVisible();
  });

  test('an address without an account leads to sign-up', async ({ page }) => {
    const { email } = newPerson();
    const { button, field } = signInDrawer(page);
    await button('Email code').click();
    await field('Email').fill(email);
    await button('Send code').click();
    await expect(page.getByText("This email isn't registered yet")).toBeVisible();
    await button('Sign up with this email').click();
    await expect(button('Sign up and sign in')).toBeVisible();
    await expect(field('Email')).toHaveValue(email);
  });

  test('a forgotten password is replaced with a mailed code', async ({ page, server }) => {
    const { email, password } = await register(server);
    const { button, field } = signInDrawer(page);
    await field('Email').fill(email);
    await button('Forgot password?').click();
    await button('Send code').click();
    await expect(page.getByText(`Code sent to ${email}`)).toBeVisible();
    await field('Email code').fill(await readMailedCode(server, email));
    await field('New password').fill('another way in');
    await button('Reset password and sign in').click();
    await expect(toast(page, 'Password reset')).toBeVisible();
    await expect(streak(page)).toBeVisible();
    await expect(callAuth(server, 'sign-in/email', { email, password })).rejects.toThrow('401');
  });

  test('the drawer outlasts a server that is away, wrong or slow', async ({ page, server }) => {
    const person = await register(server);
    const { button, field, signIn } = signInDrawer(page);
    let requests = 0;
    // Playwright asks the route added last first, so each new answer takes the place of the one
    // before without `unroute`.
    const answerWith = (answer: (route: Route) => Promise<void>) =>
      page.route('**/api/mobile-auth/sign-in/email', (route) => {
        requests += 1;
        return answer(route);
      });

    for (const [answer, message] of [
      [(route: Route) => route.abort(), 'Network connection failed'],
      [
        (route: Route) => route.fulfill({ status: 502, body: '<html>' }),
        'The account service is unavailable',
      ],
      [(route: Route) => route.fulfill({ status: 200, body: '' }), "the session couldn't be loaded"],
    ] as const) {
      await answerWith(answer);
      await signIn(person);
      await expect(toast(page, message)).toBeVisible();
      // Each of these failures leaves the password empty, so the next round has to fill it in
      // anew.
      await expect(field('Password')).toHaveValue('');
    }

    const answer = createGate();
    // Drops the count of the failed rounds, so that the final check sees this sign-in alone.
    requests = 0;
    await answerWith(async (route) => {
      // Holds the request, which leaves time to press Enter while the button says `Signing in`. A
      // second submit would raise the count to 2.
      await answer.opened;
      await route.continue();
    });
    await signIn(person);
    await expect(button('Signing in')).toBeDisabled();
    await page.keyboard.press('Enter');
    answer.open();
    await expect(streak(page)).toBeVisible();
    expect(requests).toBe(1);
  });

  test('a swipe over a button changes the mode and presses nothing', async ({ page }) => {
    const { button } = signInDrawer(page);
    // The button's place is measured after it has come to rest, as a position taken during a
    // movement would miss it later.
    await atRest(button('Sign in'));
    const submit = await button('Sign in').boundingBox();
    if (!submit) throw new Error('The button is not on screen');
    // Starts 40 pixels inside the right edge, so the short swipe of 40 to the left ends 80 inside
    // it, which is still on a button wider than that: just where letting go could count as a
    // press.
    const from = { x: submit.x + submit.width - 40, y: submit.y + submit.height / 2 };
    const swipe = async (way: number) => {
      const letGo = await drag(page, from, { way, speed: 600, axis: 'x' });
      await letGo();
    };
    // Too short for another mode, and yet no press.
    await swipe(-40);
    await expect(button('Sign in')).toBeVisible();
    await swipe(-100);
    await expect(button('Sign up and sign in')).toBeVisible();
    // Pressing the button with empty fields would have brought up this notice.
    await expect(toast(page, 'Enter your email')).toHaveCount(0);
  });
});

test.describe('signed in', () => {
  const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
  const signInOffer = (page: Page) => page.getByRole('button', { name: 'Sign in or create an account' });
  // Puts the keys and values of both stores into one string that can be searched.
  const storage = (page: Page) => page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));

  async function signIn(page: Page, person: Person) {
    await signInOffer(page).click();
    await signInDrawer(page).signIn(person);
    await expect(page.getByRole('button', { name: `Edit profile, ${person.email}` })).toBeVisible();
  }

  test.beforeEach(async ({ page }) => {
    await page.goto('/me');
  });

  test('a former user is nowhere to be seen', async ({ page, server }) => {
    const [mio, ren] = [await register(server, 'mio'), await register(server, 'ren')];
    await signIn(page, mio);
    // Shows that the person was stored at all; otherwise the later search for `mio` could find
    // nothing for the wrong reason.
    await expect.poll(() => storage(page)).toContain(mio.email);

    await press(page, 'Sign out');
    await expect(signInOffer(page)).toBeVisible();
    // Recording starts only after signing out, because the texts before that rightly name the
    // former user.
    const texts = await recordTexts(page);
    expect(await storage(page)).not.toContain('mio');

    await page.route('**/api/rpc/**', async (route) => {
      // Half a second of delay per call stretches the loading, during which leftovers of the
      // former user would show.
      await new Promise((resolve) => setTimeout(resolve, 500));
      await route.continue();
    });
    await signIn(page, ren);
    await press(page, 'Settings');
    await expect(page.getByRole('button', { name: 'Change email' })).toContainText(ren.email);
    expect(await texts()).not.toContain('mio');
    expect(await storage(page)).not.toContain('mio');
  });

  test('signing out leaves no session behind while the server is silent, in no tab', async ({
    page,
    server,
    context,
  }) => {
    await signIn(page, await register(server));
    const other = await context.newPage();
    await other.goto('/me');
    await expect(other.getByRole('button', { name: 'Sign out' })).toBeVisible();

    // A handler that neither continues nor answers leaves the request open, so signing out can't
    // depend on a reply. The route belongs to this tab alone.
    await page.route('**/sign-out', () => {});
    await press(page, 'Sign out');
    await expect(signInOffer(page)).toBeVisible();
    expect(await storage(page)).not.toContain('session-token');
    await expect(signInOffer(other)).toBeVisible();
    await page.goto('/me');
    await expect(signInOffer(page)).toBeVisible();
  });

  test('a sign-in that was given up signs nobody in', async ({ page, server }) => {
    const [mio, ren] = [await register(server, 'mio'), await register(server, 'ren')];
    const answer = createGate();
    // `times: 1` holds the first sign-in only and lets the second person's pass while the first
    // still waits.
    await page.route('**/sign-in/email', (route) => answer.opened.then(() => route.continue()), { times: 1 });
    // Set up before the press, or the request could go out unnoticed.
    const asked = page.waitForRequest('**/sign-in/email');
    await signInOffer(page).click();
    await signInDrawer(page).signIn(mio);
    await asked;
    await page.keyboard.press('Escape');
    await expect(signInDrawer(page).panel).toHaveCount(0);

    await signIn(page, ren);
    // The first answer arrives after the second person is in and must not replace them.
    answer.open();
    await press(page, 'Settings');
    await expect(page.getByRole('button', { name: 'Change email' })).toContainText(ren.email);
    expect(await storage(page)).not.toContain('mio');
  });

  test('a session that was ended elsewhere ends here with the next request', async ({ page, server }) => {
    const person = await register(server);
    await signIn(page, person);
    await press(page, 'Settings');
    const account = page.getByRole('heading', { name: 'Account', exact: true });
    await expect(account).toBeVisible();
    // The direct call uses the session from registering, so the page's own session, made by its
    // sign-in, counts among the others and is ended.
    const change = {
      currentPassword: person.password,
      newPassword: 'another way in',
      revokeOtherSessions: true,
    };
    await press(page, 'Change email');
    const drawer = page.getByRole('dialog');
    await drawer.getByRole('textbox').fill(newPerson().email);
    await callAuth(server, 'change-password', change, person.token);
    await drawer.getByRole('button', { name: 'Send verification email' }).click();
    await expect(drawer).toHaveCount(0);
    await expect(account).toHaveCount(0);
    await expect(page.getByText('Sign in to sync your reading preferences')).toBeVisible();
  });

  test('a start without the server keeps the user, and the way back confirms it', async ({
    page,
    server,
  }) => {
    const person = await register(server);
    await signIn(page, person);
    // Blocks the API but not the page's own files, so the app starts without its server.
    await page.route('**/api/**', (route) => route.abort());
    await page.goto('/me');
    await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
    await page.unroute('**/api/**');
    // No press on `Try again`: coming back to the page has to be enough to ask the server once
    // more.
    await leaveAndReturn(page);
    await expect(page.getByRole('button', { name: `Edit profile, ${person.email}` })).toBeVisible();
  });
});

/** Keeps every text that the page shows from now on, however briefly. */
async function recordTexts(page: Page): Promise<() => Promise<string>> {
  // A handle to the array in the page, not a copy, so texts added later are still read by the
  // function returned below. It lasts as long as the document: a reload would lose it.
  const record = await page.evaluateHandle(() => {
    const texts = [document.body.textContent ?? ''];
    // Observers are called before the browser paints next, so a text is noted even if it stays for
    // a single frame.
    new MutationObserver(() => texts.push(document.body.textContent ?? '')).observe(document.body, {
      childList: true,
      characterData: true,
      subtree: true,
    });
    return texts;
  });
  return async () => (await record.jsonValue()).join('\n');
}
