// Tests on the phone's own build, without a browser: docs/phone.md.
import { join } from 'node:path';
import { expect } from '@playwright/test';
import type { Company } from '#server/core/company';
import { openSession } from '#server/rules/session';
import { type PersonName, person } from '#server/sample/people';
import { compileApplication } from '../../scripts/phone/compile';
import { type Phone, type PhoneOptions, startPhone } from '../../scripts/phone/phone';
import { test as base, toursSeen } from '../fixtures';

const photo = join(__dirname, '../../server/sample/photos/dish.png');

interface Fixtures {
  /** Another phone each time, with a camera, a position and a photo at hand, on which nothing has been allowed yet. */
  takePhone: (options?: Partial<PhoneOptions>) => Promise<Phone>;
}

export const test = base.extend<Fixtures>({
  takePhone: async ({ server, company }, use) => {
    compileApplication();
    const phones: Phone[] = [];
    await use(async (options) => {
      const phone = await startPhone({
        server: new URL(server.url).host,
        clockOffset: +company.clock.now() - Date.now(),
        ...options,
      });
      phones.push(phone);
      await phone.setDevice({
        view: `file://${photo}`,
        picked: [{ uri: `file://${photo}` }],
        // Before the restaurant's door.
        position: { latitude: 43.6569, longitude: -70.2489 },
      });
      return phone;
    });
    try {
      const faults = await Promise.all(phones.map((phone) => phone.takeFaults()));
      expect(faults.flat()).toEqual([]);
    } finally {
      for (const phone of phones) phone.discard();
    }
  },
});

/** From the welcome screen to where the code is typed. */
export async function askForCode(phone: Phone, email: string): Promise<void> {
  await phone.press('Sign In');
  await phone.write(email, 'Email');
  await phone.press('Next');
  await phone.waitFor('Enter verification code');
}

/** From the welcome screen, with the code that the server sends. */
export async function signIn(phone: Phone, { db }: Company, email: string): Promise<void> {
  await askForCode(phone, email);
  const userId = db.User.find({ email })?.id;
  await phone.write(db.Message.list({ kind: 'code', userId }).at(-1)?.text ?? '');
  await phone.press('Next');
}

/** At once, as somebody who has seen the tours and hints. */
export async function enter(phone: Phone, company: Company, who: PersonName): Promise<void> {
  const user = person(company.db, who);
  await phone.setDevice({
    permissions: { ...(await phone.device()).permissions, POST_NOTIFICATIONS: 'granted' },
  });
  await phone.remote('setWalkthrough', toursSeen);
  await phone.remote('signIn', {
    ...openSession(company, user),
    workspaceId: company.workspacesOf(user)[0]!.id,
  });
  await phone.settle();
}

export { expect };
