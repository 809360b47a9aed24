export type FlashMessageType = 'success' | 'info' | 'warning' | 'danger';

export type FlashMessageRequest = {
  /** The title line. */
  message: string;
  description?: string;
  type: FlashMessageType;
  /** Whether it goes by itself, after `duration` milliseconds or the host's own time. */
  autoHide?: boolean;
  duration?: number;
  onPress?: () => void;
  /** Colour values, in place of the type's own. */
  backgroundColor?: string;
  color?: string;
};

type Show = (request: FlashMessageRequest) => void;

const hosts: Show[] = [];
let waiting: FlashMessageRequest | undefined;

/** A modal or sheet covers the hosts below it, so the one that came last shows the banners. */
function show(request: FlashMessageRequest) {
  const host = hosts.at(-1);
  if (host) host(request);
  else waiting = request;
}

function add(host: Show): () => void {
  hosts.push(host);
  if (waiting) host(waiting);
  waiting = undefined;
  return () => void hosts.splice(hosts.indexOf(host), 1);
}

export const FlashMessageHosts = { add, show };
