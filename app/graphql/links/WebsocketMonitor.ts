import { useEffect, useState } from 'react';
import { AnyCableLink } from '#/graphql/links/AnyCableLink';
import type { CableConsumer, CableEvent } from '#/graphql/links/CableConsumer';

export type WebsocketMonitorState = {
  state: 'PendingConnect' | 'Connected' | 'Disconnected';
  disconnectedAt?: Date;
  pingedAt?: Date;
};

/** Listens to the connection of the moment, also when it is made later or replaced by another. */
function follow(listeners: Partial<Record<CableEvent, () => void>>): () => void {
  let followed: CableConsumer | undefined;
  let leave: (() => void)[] = [];
  const update = () => {
    const consumer = AnyCableLink.getCurrentConsumer();
    if (consumer === followed) return;
    for (const stop of leave) stop();
    followed = consumer;
    const events = Object.entries(listeners) as [CableEvent, () => void][];
    leave = consumer ? events.map(([event, listener]) => consumer.on(event, listener)) : [];
  };
  const stopFollowing = AnyCableLink.onConsumerChange(update);
  update();
  return () => {
    stopFollowing();
    for (const stop of leave) stop();
  };
}

/** The state of the connection over which events come. No screen asks for it yet. */
function useWebsocketMonitor(): WebsocketMonitorState {
  const [monitor, setMonitor] = useState<WebsocketMonitorState>({ state: 'PendingConnect' });
  useEffect(() => {
    const up = () => setMonitor((before) => ({ ...before, state: 'Connected', pingedAt: new Date() }));
    const down = () =>
      setMonitor((before) => ({ ...before, state: 'Disconnected', disconnectedAt: new Date() }));
    return follow({ connect: up, keepalive: up, disconnect: down, close: down });
  }, []);
  return monitor;
}

export const WebsocketMonitor = { useWebsocketMonitor };
