import { useEffect, useState } from 'react';
import { crashReports } from '#/platform/crashReports';
import { localFiles } from '#/platform/localFiles';
import type { useShownUrl as phone } from '#/platform/useShownUrl';

/** Stands for a file that is gone: an image view fails on it as on any other. */
const gone = 'data:,';

/** A browser's image views know nothing of the files that wait here, so that these get an address of their own. */
export const useShownUrl: typeof phone = (address) => {
  const [found, setFound] = useState<{ address: string; url: string }>();
  const isHere = address.startsWith('localfile:');
  useEffect(() => {
    if (!isHere) return;
    localFiles.getUrl(address).then((url) => setFound({ address, url: url || gone }), crashReports.report);
  }, [isHere, address]);
  if (!isHere) return address;
  return found?.address === address ? found.url : undefined;
};
