/*
 * Shows questions and notes in a modal `dialog` element, one at a time: what is asked for
 * meanwhile waits in a queue. Buttons and cancelling end in the same closing step, which removes
 * the element, runs the pressed button's handler and opens the next in the queue.
 */
import { closeOnBack } from './close-on-back.web';

export interface DialogButton {
  text: string;
  style?: 'cancel' | 'default' | 'destructive';
  onPress?: () => void;
}

interface DialogContent {
  title: string;
  message?: string;
  role: 'alertdialog' | 'dialog';
  body?: HTMLElement;
  buttons: DialogButton[];
}

const STYLE = `
.wendle-dialog{box-sizing:border-box;margin:auto;width:min(340px,calc(100vw - 32px));padding:24px;border:0;border-radius:24px;font:16px/1.5 "Fredoka-Regular","Resource-Han-Rounded-JP-Regular",system-ui,sans-serif;color:light-dark(#1b1b1b,#f4efe6);background:light-dark(#fff,#25201c);box-shadow:0 16px 48px rgb(0 0 0/.28)}
.wendle-dialog::backdrop{background:rgb(0 0 0/.45)}
.wendle-dialog h2{margin:0 0 8px;font-size:18px;line-height:1.35;font-weight:600}
.wendle-dialog p{margin:0;white-space:pre-line;overflow-wrap:anywhere;color:light-dark(#695b50,#b5b0a9)}
.wendle-dialog textarea{box-sizing:border-box;width:100%;min-height:96px;margin-top:12px;padding:12px;border:1px solid light-dark(#d3c8b6,#4e4944);border-radius:12px;font:inherit;color:inherit;background:transparent;resize:none}
.wendle-dialog a{display:inline-block;margin-top:12px;color:inherit;text-decoration:underline;overflow-wrap:anywhere}
.wendle-dialog footer{display:flex;flex-wrap:wrap;justify-content:flex-end;gap:8px;margin-top:20px}
.wendle-dialog button{min-width:72px;min-height:44px;padding:0 16px;border:0;border-radius:22px;font:inherit;font-weight:500;color:inherit;background:light-dark(#f1ebe0,#312c28);cursor:pointer}
.wendle-dialog button[data-style=destructive]{color:#fff;background:#8d3232}
.wendle-dialog :focus-visible{outline:3px solid light-dark(#b33a3a,#d2807e);outline-offset:2px}`;

const waiting: DialogContent[] = [];
/**
 * Stays true between two queued dialogs, and turns false only when the queue is found empty.
 */
let shown = false;

/**
 * What Android shows as a system dialog. A modal element of the browser lies above every drawer,
 * keeps the focus inside and answers Escape, which presses the cancelling button.
 */
export function showBrowserDialog(content: DialogContent): void {
  waiting.push(content);
  if (!shown) showNext();
}

function showNext(): void {
  const content = waiting.shift();
  shown = content !== undefined;
  if (!content) return;

  addStyle();
  const dialog = document.createElement('dialog');
  dialog.className = 'wendle-dialog';
  dialog.setAttribute('role', content.role);
  dialog.setAttribute('aria-label', content.title);
  dialog.append(element('h2', content.title));
  if (content.message) dialog.append(element('p', content.message));
  if (content.body) dialog.append(content.body);

  const close = (button: DialogButton | undefined) => {
    stopClosingOnBack();
    // Closed, it gives the focus back to what had it before.
    dialog.close();
    dialog.remove();
    // Runs while `shown` is still true, so a dialog that the handler asks for joins the end of the
    // queue. `showNext` then opens whichever has waited longest.
    button?.onPress?.();
    showNext();
  };
  const footer = document.createElement('footer');
  for (const button of content.buttons) {
    const view = element('button', button.text);
    // The style sheet picks out 'destructive' by this attribute; the other styles look alike.
    view.dataset.style = button.style ?? 'default';
    view.addEventListener('click', () => close(button));
    footer.append(view);
  }
  dialog.append(footer);
  // A single button counts as the cancelling one, whatever its style. With two buttons and none
  // marked 'cancel', the dialog stays open until one is pressed.
  const cancel = () => {
    const cancelling = content.buttons.find(({ style }) => style === 'cancel');
    if (cancelling || content.buttons.length === 1) close(cancelling ?? content.buttons[0]);
  };
  dialog.addEventListener('cancel', (event) => {
    // Left to itself, the browser would close the dialog without `close`: the element would stay
    // in the page and the queue would stand still.
    event.preventDefault();
    cancel();
  });
  const stopClosingOnBack = closeOnBack(cancel);
  // `showModal` throws for an element that isn't in the document, so this has to come first.
  document.body.append(dialog);
  dialog.showModal();
}

function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  text: string,
): HTMLElementTagNameMap[Name] {
  const created = document.createElement(name);
  // Set as text, so markup in a title or message appears as it is written.
  created.textContent = text;
  return created;
}

function addStyle(): void {
  // The id marks the style sheet as present, so later dialogs don't add it again.
  if (document.getElementById('wendle-dialog-style')) return;
  const style = element('style', STYLE);
  style.id = 'wendle-dialog-style';
  document.head.append(style);
}
