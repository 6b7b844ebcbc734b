/**
 * Draws a notification as a button at the top of the page, which goes at a press or after eight
 * seconds, whichever comes first. Each call adds an element of its own, so banners shown close
 * together lie over one another.
 */
interface Banner {
  title: string;
  body: string;
  onPress: () => void;
}

const SHOWN_MS = 8_000;
const STYLE = `
position:fixed;z-index:2147483647;inset:12px 12px auto;margin:auto;width:min(420px,calc(100vw - 24px));padding:14px 18px;
border:0;border-radius:20px;font:15px/1.4 "Fredoka-Regular","Resource-Han-Rounded-JP-Regular",system-ui,sans-serif;text-align:start;
color:light-dark(#1b1b1b,#f4efe6);background:light-dark(#fff,#25201c);box-shadow:0 12px 36px rgb(0 0 0/.28);cursor:pointer`;

/** What the phone shows of a notification above the app in front. */
export function showNotificationBanner({ title, body, onPress }: Banner): void {
  const banner = document.createElement('button');
  banner.style.cssText = STYLE;
  const heading = document.createElement('strong');
  // Set as text, so markup in a title shows as written.
  heading.textContent = title;
  const text = document.createElement('div');
  text.textContent = body;
  banner.append(heading, text);
  banner.addEventListener('click', () => {
    banner.remove();
    onPress();
  });
  document.body.append(banner);
  // After a press the banner is gone already, and remove does nothing.
  setTimeout(() => banner.remove(), SHOWN_MS);
}
