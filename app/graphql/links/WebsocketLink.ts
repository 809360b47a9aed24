/*
 * Asks AnyCableLink for a link to the socket endpoint in `buildSettings`.
 */
import { AnyCableLink } from '#/graphql/links/AnyCableLink';
import { buildSettings } from '#/platform/buildSettings';

const use = () => AnyCableLink.make({ uri: buildSettings.SOCKET_ENDPOINT_ANDROID ?? '' });

export const WebsocketLink = { use };
