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
  /** Cuts off what takes more than a line of title and two of text. */
  isShort?: boolean;
  /** Colour values, in place of the type's own. */
  backgroundColor?: string;
  color?: string;
};

type Show = (request: FlashMessageRequest) => void;
type Which = (request: FlashMessageRequest) => boolean;
/** Takes the host's banner away if it is one of these. */
type Hide = (which: Which) => void;
/** Takes what the host still shows. */
type Remove = (unfinished?: FlashMessageRequest) => void;

const hosts: { show: Show; hide: Hide }[] = [];
let waiting: FlashMessageRequest | undefined;

/** A modal or sheet covers the hosts below it, so the one that came last shows the banners. */
function show(request: FlashMessageRequest) {
  const host = hosts.at(-1);
  if (host) host.show(request);
  else waiting = request;
}

/** What a closing modal still shows goes on in the host behind it, or in the next one: another language builds all anew. */
function add(showHere: Show, hide: Hide = () => {}): Remove {
  const host = { show: showHere, hide };
  hosts.push(host);
  if (waiting) showHere(waiting);
  waiting = undefined;
  return (unfinished) => {
    hosts.splice(hosts.indexOf(host), 1);
    if (unfinished) show(unfinished);
  };
}

/** Takes every banner away, or only those that are meant, also while one waits for a host. */
function clear(which: Which = () => true) {
  if (waiting && which(waiting)) waiting = undefined;
  for (const host of hosts) host.hide(which);
}

export const FlashMessageHosts = { add, show, clear };
