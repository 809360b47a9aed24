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
/** Takes what the host still shows. */
type Remove = (unfinished?: FlashMessageRequest) => void;

const hosts: Show[] = [];
let waiting: FlashMessageRequest | undefined;

/** A modal or sheet covers the hosts below it, so the one that came last shows the banners. */
function show(request: FlashMessageRequest) {
  const host = hosts.at(-1);
  if (host) host(request);
  else waiting = request;
}

/** What a closing modal still shows goes on in the host behind it, or in the next one: another language builds all anew. */
function add(host: Show): Remove {
  hosts.push(host);
  if (waiting) host(waiting);
  waiting = undefined;
  return (unfinished) => {
    hosts.splice(hosts.indexOf(host), 1);
    if (unfinished) show(unfinished);
  };
}

export const FlashMessageHosts = { add, show };
