// `npm run look -- --phone`
import type { Step } from '#server/sample/screens';
import { compileApplication } from './compile';
import { smallPhone, startPhone } from './phone';

interface Look {
  server: string;
  /** The name of a row in a `screens.sample.ts`. */
  row: string;
  changes: { as?: string; params?: object };
  steps: Step[];
  language?: string;
  isDark: boolean;
  /** Between the system's bars. */
  width: number;
  height: number;
  wait: number;
}

/** A picture of a screen, as PNG. What the application reports as an error is printed. */
export async function lookOnPhone(look: Look): Promise<Uint8Array> {
  compileApplication();
  const { top, bottom } = smallPhone.insets;
  const { width, isDark, language } = look;
  const phone = await startPhone({
    server: look.server,
    personLanguage: language,
    facts: { width, height: look.height + top + bottom, isDark, ...(language && { language }) },
  });
  try {
    // Or the home would ask for them over the screen that is wanted.
    await phone.setDevice({ permissions: { POST_NOTIFICATIONS: 'granted' } });
    await phone.remote('openSample', look.row, look.changes);
    await phone.settle();
    for (const step of look.steps) await phone.takeStep(step);
    if (look.wait) await new Promise((resolve) => setTimeout(resolve, look.wait));
    const dialog = await phone.dialog();
    if (dialog) console.log('dialog:', JSON.stringify(dialog));
    for (const fault of new Set(await phone.takeFaults())) console.log('error:', fault.slice(0, 1500));
    return await phone.picture();
  } finally {
    phone.discard();
  }
}
