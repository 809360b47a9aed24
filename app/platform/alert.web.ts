import type { AlertFacility } from '#/platform/alert';
import { cancelFirst } from '#/platform/cancelFirst';

// React Native's alert does nothing in a browser. A modal <dialog> lies above everything else on the page, sheets and
// modals included, keeps the focus inside and gives it back on closing.
const css = `
.norvik-alert { box-sizing: border-box; width: min(312px, calc(100vw - 48px)); max-height: calc(100vh - 48px); overflow: auto;
  margin: auto; padding: 24px 24px 16px; border: 0; border-radius: 20px; font: 15px/21px Roboto, system-ui, sans-serif;
  color: light-dark(#3c3c43, #d1d1d6); background: light-dark(#ffffff, #2c2c2e); box-shadow: 0 12px 40px rgb(0 0 0 / 0.3); }
.norvik-alert::backdrop { background: rgb(0 0 0 / 0.5); }
.norvik-alert h2 { margin: 0 0 12px; font-size: 20px; line-height: 26px; font-weight: 500; color: light-dark(#000000, #ffffff); }
.norvik-alert p { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; }
.norvik-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 20px -8px 0 0; }
.norvik-alert button { min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 22px; background: none;
  font: 500 15px/20px Roboto, system-ui, sans-serif; color: light-dark(#4f4dcb, #8e8cff); cursor: pointer; }
.norvik-alert button[data-style='destructive'] { color: light-dark(#d70015, #ff6961); }
.norvik-alert button:hover, .norvik-alert button:focus-visible { background: light-dark(#f2f2f7, #3a3a3c); }
.norvik-alert button:focus-visible { outline: 2px solid currentColor; outline-offset: -2px; }`;

function addStyle() {
  if (document.getElementById('norvik-alert-style')) return;
  const style = document.createElement('style');
  style.id = 'norvik-alert-style';
  style.textContent = css;
  document.head.append(style);
}

function element<Name extends 'h2' | 'p'>(name: Name, id: string, text: string) {
  const node = document.createElement(name);
  node.id = id;
  node.textContent = text;
  return node;
}

let count = 0;
/** As on the phone there is one alert at a time: a second press of what opens it must not leave another one below. */
let dismissShown: (() => void) | undefined;

export const alert: AlertFacility = {
  show(title, message, buttons) {
    dismissShown?.();
    addStyle();
    count += 1;
    const dialog = document.createElement('dialog');
    dialog.className = 'norvik-alert';
    dialog.setAttribute('role', 'alertdialog');
    const pageScheme = getComputedStyle(document.documentElement).colorScheme;
    dialog.style.colorScheme = pageScheme === 'normal' ? 'light dark' : pageScheme;
    if (title) {
      dialog.append(element('h2', `alert-title-${count}`, title));
      dialog.setAttribute('aria-labelledby', `alert-title-${count}`);
    }
    if (message) {
      dialog.append(element('p', `alert-message-${count}`, message));
      dialog.setAttribute(title ? 'aria-describedby' : 'aria-labelledby', `alert-message-${count}`);
    }

    const cancel = buttons.find((button) => button.style === 'cancel');
    const close = (onPress?: () => void) => {
      dismissShown = undefined;
      dialog.close();
      dialog.remove();
      onPress?.();
    };
    const row = document.createElement('div');
    for (const { text, style = 'default', onPress } of cancelFirst(buttons)) {
      const button = document.createElement('button');
      button.type = 'button';
      button.textContent = text;
      button.dataset.style = style;
      // Enter alone must not delete anything.
      button.autofocus = style === 'cancel';
      button.addEventListener('click', () => close(onPress));
      row.append(button);
    }
    dialog.append(row);

    dialog.addEventListener('keydown', (event) => {
      // The screens below must not take the same Escape for a second step back.
      event.stopPropagation();
      if (event.key !== 'Escape') return;
      event.preventDefault();
      if (cancel) close(cancel.onPress);
    });
    dialog.addEventListener('cancel', (event) => event.preventDefault());
    document.body.append(dialog);
    dialog.showModal();
    dismissShown = () => close(cancel?.onPress);
  },
};
