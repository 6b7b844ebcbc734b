import { test as base } from '../support/test';
import type { Storage } from './expo-modules';
import { type NativeView, textOf } from './native-tree';
import { type RunningApp, runApp } from './run-app';

/** Only ends what hangs. */
const PATIENCE_MS = 60_000;

/** A whole name or text, or what a part of it looks like. */
type Label = string | RegExp;

/** A phone with the app on it, as its learner finds it. Each step waits until what it asks for is there. */
export class Phone {
  /** Whether requests reach the server. */
  online = true;
  private app?: RunningApp;
  private typed = 0;
  private readonly errors = new Set<string>();
  private readonly storage: Storage = { secrets: new Map(), stores: new Map(), files: new Map() };

  constructor(private readonly server: string) {}

  /** As if the learner had signed in before. */
  signIn({ token }: { token: string }): void {
    this.storage.secrets.set('wendle.mobile.session-token.v2', token);
  }

  /** Opens the app and waits until the launch picture has gone. */
  async start(): Promise<void> {
    const request: typeof fetch = async (address, init) => {
      const { pathname, search } = new URL(String(address));
      if (pathname === '/api/evlog/ingest') this.errors.add(readErrorReport(init?.body));
      if (!this.online) throw new TypeError('Network request failed');
      const answer = await fetch(new URL(pathname + search, this.server), init);
      // An app that has ended hears nothing more, and writes nothing into what the next one keeps.
      return this.app === app ? answer : new Promise(() => {});
    };
    const app = runApp({ storage: this.storage, fetch: request, onError: (text) => this.errors.add(text) });
    this.app = app;
    await this.waitFor('the app', () => this.texts().length > 0 && !this.find('Loading'));
  }

  /** Ends the app as the system does when it needs the room. What the app has stored stays. */
  stop(): void {
    this.app?.stop();
    this.app = undefined;
    this.failOnErrors();
  }

  async press(label: Label): Promise<void> {
    const button = await this.waitFor(label, () =>
      this.find(label, ({ props }) => Boolean(props.onStartShouldSetResponder) && !isDisabled(props)),
    );
    const place = { pageX: 9, pageY: 9, locationX: 9, locationY: 9 };
    const touch = { ...place, identifier: 0, target: button.tag, timestamp: Date.now() };
    this.app?.tree.send(button, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.app?.tree.send(button, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  /** Writes into the field of this name, all at once as keyboards may. */
  async type(label: Label, text: string): Promise<void> {
    const field = await this.waitFor(label, () =>
      this.find(label, ({ name }) => name === 'AndroidTextInput'),
    );
    this.typed += 1;
    this.app?.tree.send(field, 'topChange', { text, eventCount: this.typed });
  }

  /** The system's way back. */
  back(): void {
    this.app?.emit('hardwareBackPress');
  }

  /** Waits until this can be read or heard, and gives the text there. */
  async see(label: Label): Promise<string> {
    return textOf(await this.waitFor(label, () => this.find(label)));
  }

  /** All that a screen reader stops at, in its order. */
  stops(): string[] {
    const within = new Set<number>();
    const stops = this.views().filter((view) => {
      const isText = view.name === 'RCTText' && !within.has(view.tag);
      const isStop = !isHidden(view) && (isText || Boolean(view.props.accessible));
      if (isStop || within.has(view.tag)) for (const { tag } of view.children) within.add(tag);
      return isStop;
    });
    return stops.map(nameOf);
  }

  private views = (): NativeView[] => this.app?.tree.getShown() ?? [];

  private texts(): string[] {
    const texts = this.views().filter(({ name }) => name === 'RCTText');
    return texts.map(textOf).filter((text) => text.trim() !== '');
  }

  private find(label: Label, fits: (view: NativeView) => boolean = () => true): NativeView | undefined {
    return this.views().find((view) => {
      const { accessible, accessibilityLabel } = view.props;
      if (!accessible && !accessibilityLabel && view.name !== 'RCTText') return false;
      const name = nameOf(view);
      return (label instanceof RegExp ? label.test(name) : label === name) && fits(view);
    });
  }

  private async waitFor<Found>(what: Label, look: () => Found | undefined): Promise<Found> {
    const end = Date.now() + PATIENCE_MS;
    while (Date.now() < end) {
      this.failOnErrors();
      const found = look();
      if (found) return found;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    throw new Error(`The phone doesn't show ${what}, but:\n${this.texts().join('\n')}`);
  }

  private failOnErrors(): void {
    if (this.errors.size === 0) return;
    const errors = [...this.errors].join('\n');
    this.errors.clear();
    throw new Error(`The app met an error:\n${errors}`);
  }
}

const nameOf = (view: NativeView): string => String(view.props.accessibilityLabel ?? textOf(view));
const isHidden = ({ props }: NativeView) => props.importantForAccessibility === 'no-hide-descendants';
const isDisabled = ({ accessibilityState }: NativeView['props']) =>
  Boolean((accessibilityState as { disabled?: boolean } | undefined)?.disabled);

/** What the app tells the server when something fails in it. */
function readErrorReport(body: unknown): string {
  const { source, error } = JSON.parse(Buffer.from(body as Uint8Array).toString());
  return error.stack ?? `${source}: ${error.message}`;
}

export const test = base.extend<{ phone: Phone }>({
  phone: async ({ server }, use) => {
    const phone = new Phone(server.url);
    await use(phone);
    phone.stop();
  },
});
