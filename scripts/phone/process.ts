// The process of a phone's application. It does what the phone outside asks of it, and may be ended at any time.
import { rmSync } from 'node:fs';
import { Application } from './application';
import type { EngineOptions } from './engine';
import type { Device } from './native/device';
import { Person } from './person';

export interface ProcessOptions extends EngineOptions {
  device?: Device;
}

/**
 * The id is that of the request, so answers may come back in another order than they were asked
 * for. Without an error, the request has succeeded, even if there is no answer.
 */
export interface Answer {
  id: number;
  answer?: unknown;
  error?: string;
  device?: Device;
}

async function start(options: ProcessOptions): Promise<Person> {
  const application = await Application.start(options);
  // Node.js would end the process on such an error. With these listeners it goes on, and the error
  // is handed to the application.
  for (const event of ['uncaughtException', 'unhandledRejection'] as const)
    process.on(event, (error: Error | undefined) => application.fail(String(error?.stack ?? error)));
  // The kept device is put back before the application runs. `isInFront` comes last, so it wins
  // over what was kept.
  if (options.device) Object.assign(application.engine.native.device, options.device, { isInFront: true });
  try {
    await application.run();
  } catch (error) {
    throw new Error([...application.faults, (error as Error).stack].join('\n'));
  }
  return new Person(application, options);
}

/**
 * Kept as a promise, so that a request that comes during the start waits for it, and fails if the
 * start failed.
 */
let person: Promise<Person>;
let home: string | undefined;
type Request = { id: number; name: string; args: unknown[] };

process.on('message', async ({ id, name, args }: Request) => {
  try {
    if (name === 'start') {
      const options = args[0] as ProcessOptions;
      home = options.home;
      person = start(options);
      await person;
      process.send!({ id });
      return;
    }
    const holder = await person;
    // A name that the person doesn't have throws here, and is answered as an error.
    const answer = await Reflect.get(holder, name).apply(holder, args);
    process.send!({ id, answer, device: holder.device() });
  } catch (error) {
    process.send!({ id, error: (error as Error)?.stack ?? String(error) });
  }
});
// Whoever had the phone was ended, and can't throw it away any more.
process.on('disconnect', () => {
  if (home) rmSync(home, { recursive: true, force: true });
  process.exit();
});
