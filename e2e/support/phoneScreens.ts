// The sample screens on the phone's own build: docs/phone.md.
import { writeFileSync } from 'node:fs';
import type { LanguageCode } from '#/i18n/Language';
import type { Company } from '#server/core/company';
import type { loadSampleScreens } from '#server/sample/screens';
import type { Place } from '../../scripts/phone/checks';
import { compileApplication } from '../../scripts/phone/compile';
import type { Device } from '../../scripts/phone/native/device';
import { type Phone, startPhone } from '../../scripts/phone/phone';
import { phoneDifferences } from './phoneDifferences';
import { comparePlaces } from './places';

type Row = ReturnType<typeof loadSampleScreens>['rows'][number];
type Look = { language: LanguageCode; colorScheme: 'light' | 'dark' };
type Server = { url: string; company: Company };

/** Everything is allowed, so that no question comes up over a screen, and at hand as it is in the browser (`panel.web.ts`). */
const device = {
  permissions: {
    POST_NOTIFICATIONS: 'granted',
    CAMERA: 'granted',
    ACCESS_FINE_LOCATION: 'granted',
    READ_CONTACTS: 'granted',
  },
  position: { latitude: 43.6591, longitude: -70.2568 },
  wifi: undefined,
  contacts: [
    { name: 'Ana Duarte', email: 'ana.duarte@example.com', phone: '+1 207 555 0161' },
    { name: 'Ben Okafor', phone: '+1 207 555 0162' },
    { name: 'Carla "CJ" Jones & Sons', email: 'cj@example.com' },
    { name: 'Duy Trần', email: 'duy.tran@example.com', phone: '+84 90 123 4567' },
    { name: 'Emma Castillo', phone: '+1 (207) 555-0106' },
    { name: '', email: 'bookings@example.com' },
  ],
} satisfies Partial<Device>;

/** How often a screen that differs is looked at again: what loads last must not count as missing. */
const mostTurns = 8;

/** One phone for all rows of a worker and a look, and another one after a row has failed. */
export class ScreensOnPhone {
  private phone?: Phone;
  private look = '';

  constructor(private server: Server) {}

  private async start({ language, colorScheme }: Look): Promise<Phone> {
    const look = `${language} ${colorScheme}`;
    if (this.phone && this.look === look) return this.phone;
    this.end();
    compileApplication();
    this.look = look;
    this.phone = await startPhone({
      server: new URL(this.server.url).host,
      // Of the country that playwright.config.ts gives the browser.
      facts: { isDark: colorScheme === 'dark', language: `${language}-GB` },
      clockOffset: +this.server.company.clock.now() - Date.now(),
    });
    await this.phone.setDevice(device);
    return this.phone;
  }

  end(): void {
    this.phone?.discard();
    this.phone = undefined;
  }

  /** Opens a row as the browser has just done, and says what is wrong there or stands elsewhere. */
  async check(row: Row, looks: Look, browser: Place[], picture?: string): Promise<string[]> {
    const phone = await this.start(looks);
    const findings: string[] = [];
    const isOdd = (finding: string) =>
      !phoneDifferences.some((each) => each.rows.test(row.name) && each.finding.test(finding));
    let hasOpened = false;
    try {
      // A dialog of the system outlives the screen that opened it.
      const left = await phone.dialog();
      if (left) await phone.answer(left.buttonNegative ?? left.buttonPositive ?? left.items![0]!);
      await phone.remote('reset');
      await phone.setClock(+this.server.company.clock.now());
      await phone.remote('setLanguage', looks.language);
      await phone.takeFaults();
      await phone.remote('openSample', row.name);
      await phone.settle();
      for (const step of row.steps ?? []) await phone.takeStep(step);
      // The browser has none.
      await phone.closeKeyboard();
      if (picture) writeFileSync(picture, await phone.picture());
      hasOpened = true;
      // A dialog is Android's own, and not laid out by the application.
      const inDialogs = Object.values((await phone.dialog()) ?? {}).flat();
      const expected = browser.filter(({ text }) => !inDialogs.includes(text));
      const look = async () =>
        [...comparePlaces(expected, await phone.places()), ...(await phone.check())].filter(isOdd);
      let seen = await look();
      // Counts on the tabs come after the screen.
      for (let turn = 0; turn < mostTurns && seen.length > 0; turn++) {
        await new Promise((resolve) => setTimeout(resolve, 500));
        await phone.settle();
        seen = await look();
      }
      findings.push(...seen);
    } catch (error) {
      findings.push(String((error as Error).message));
    }
    const faults = await phone.takeFaults();
    // Signed in, it would be thrown out at some moment of the next row, when nobody knows its session any more.
    if (hasOpened && faults.length === 0) await phone.remote('reset');
    else this.end();
    findings.push(...faults);
    return findings.filter(isOdd).map((finding) => `On the phone: ${finding.slice(0, 1500)}`);
  }
}
