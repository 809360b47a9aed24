import { useRef } from 'react';
import { FlashMessageHosts, type FlashMessageRequest } from '#/core/FlashMessageHosts';

/** For a screen that words refusals itself: each call takes its last banner away, and shows the next one if given. */
export function useRefusalBanner() {
  const banner = useRef<FlashMessageRequest>(undefined);
  return (show: (() => FlashMessageRequest) | undefined) => {
    if (banner.current) FlashMessageHosts.clear(banner.current);
    banner.current = show?.();
  };
}
