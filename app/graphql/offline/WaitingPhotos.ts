import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { crashReports } from '#/platform/crashReports';
import { localFiles } from '#/platform/localFiles';

/** The camera leaves its photos where the device may clear them away. */
const keep = (photoKey: string) =>
  localFiles.keep(photoKey, photoKey.split('.').at(-1) ?? '').catch((error) => {
    crashReports.report(error);
    return photoKey;
  });

/** The name alone tells a file: its folder may move when the application is updated. */
const nameOf = (address: string) => address.split('/').at(-1) ?? '';

/** Removes these files, except those that the queue or anything else in the store still refers to. */
async function removeUnused(addresses: string[]): Promise<void> {
  if (addresses.length === 0) return;
  const state = JSON.stringify(AppStoreSetup.getAppState());
  const unused = addresses.filter((address) => !state.includes(nameOf(address)));
  for (const address of unused) await localFiles.remove(address).catch(crashReports.report);
}

/** For changes whose removal from the queue is saved. */
const release = (operations: QueuedOperation[]) =>
  removeUnused(
    operations.flatMap((operation) => QueuedMutations.get(operation.name)?.getFile?.(operation) ?? []),
  );

/** Removes what earlier runs have left behind. For the start, before any screen can hold a file. */
const sweep = async () => removeUnused(await localFiles.list());

/** The photos of queued punches, from the camera until the server has them. */
export const WaitingPhotos = { keep, release, sweep };
