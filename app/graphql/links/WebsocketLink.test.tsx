/*
 * Runs the chat subscription against a real server in the same process, with an unreliable line
 * between them that a test can cut and restore. A small component shows the messages and the state
 * of the connection, so the tests judge by what is on the screen. Messages are written straight
 * into the company, past the line, and so can be made while the phone hears nothing. The server
 * and the line are new for each test, while the line's port stays the same, since the client
 * learns its address just once.
 */
import type { Server } from 'node:http';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { WebSocket } from 'ws';
import { CurrentSession } from '#/graphql/CurrentSession';
import { ChatMessage, PageInfo } from '#/graphql/Fragments';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { AnyCableLink } from '#/graphql/links/AnyCableLink';
import { WebsocketMonitor } from '#/graphql/links/WebsocketMonitor';
import { NorkQuery } from '#/graphql/NorkQuery';
import { NorkSubscription } from '#/graphql/NorkSubscription';
import { mount } from '#/testing/mount';
import { signIn } from '#/testing/signIn';
import { unreliableLine } from '#/testing/unreliableLine';
import type { Company } from '#server/core/company';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';
import { createHttpServer } from '#server/transport/http';

// The address is read while the modules load, before a server can tell its port.
const port = 20_000 + (process.pid % 40_000);
// Jest lifts this call above the imports and the constant, so the factory can't use `port` and
// works the number out again. Both sums have to change together. Process 50123 gives 20,000 +
// 10,123 = 30123 in both places.
jest.mock('#/platform/buildSettings', () => ({
  buildSettings: { SOCKET_ENDPOINT_ANDROID: `ws://127.0.0.1:${20_000 + (process.pid % 40_000)}/cable` },
}));

type Messages = { messages: { edges: { __typename: 'ChatMessageEdge'; node: ChatMessage | null }[] } };
const MessagesNorkQuery = NorkQuery.MakeConnection({
  Query: GraphQLDocument.make<Messages, { channelId: string }>(
    `query MessagesQuery($channelId: ID!) { messages(channelId: $channelId) {
      edges { node { ...ChatMessage } } pageInfo { ...PageInfo } } }`,
    () => [ChatMessage, PageInfo],
  ),
});
type Added = { messageAdded: { message: ChatMessage } };
const MessageAdded = GraphQLDocument.make<Added, { channelId: string }>(
  `subscription MessageAdded($channelId: ID!) { messageAdded(channelId: $channelId) { message { ...ChatMessage } } }`,
  () => [ChatMessage],
);

function Conversation({ channelId }: { channelId: string }) {
  const { items, subscribeToMore } = MessagesNorkQuery.use({ channelId });
  const { state } = WebsocketMonitor.useWebsocketMonitor();
  // The effect hands back what `subscribeToMore` returns, so the subscription ends with the
  // component or when the channel changes.
  useEffect(
    () =>
      subscribeToMore({
        document: MessageAdded,
        variables: { channelId },
        // The new message goes in front without a look at whether it is there already. The rest of
        // the connection, such as its page info, is carried over.
        updateQuery: ({ messages }, { messageAdded: { message } }) => ({
          messages: {
            ...messages,
            edges: [{ __typename: 'ChatMessageEdge', node: message }, ...messages.edges],
          },
        }),
      }),
    [subscribeToMore, channelId],
  );
  return (
    <>
      <Text>{state}</Text>
      {items.map(({ id, message }) => (
        <Text key={id}>{message}</Text>
      ))}
    </>
  );
}

let company: Company;
let server: Server;
/** The sub-protocols of each connection: the second one is the session's token. */
const connections: string[] = [];
let line: Awaited<ReturnType<typeof unreliableLine>>;

// The server takes whatever port is free and has to listen before the line is made, which needs
// that port to pass traffic on. The phone knows the line's port alone.
beforeEach(async () => {
  Object.assign(globalThis, { WebSocket });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  connections.length = 0;
  company = createServer();
  server = createHttpServer(company, { folders: {} });
  // Noted by the server, so an attempt that fails on a cut line leaves no entry here.
  server.on('upgrade', ({ headers }) => connections.push(headers['sec-websocket-protocol'] ?? ''));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  line = await unreliableLine((server.address() as { port: number }).port, port);
});

// The client's connections go first, so that none tries to come back while the line closes.
// `server.close` calls back once no connection is left, hence the forced end of those still open.
afterEach(async () => {
  act(() => AnyCableLink.disposeConsumers());
  await line.close();
  server.closeAllConnections();
  await new Promise((resolve) => server.close(resolve));
});

/**
 * Executes as the owner without any network. The check on the errors keeps a refused message from
 * looking like one that got lost on the way.
 */
async function write(channelId: string, content: string) {
  const owner = person(company.db, 'owner');
  const input = { channelId, message: content };
  const answer = await company.execute(
    {
      query: 'mutation M($input: CreateMessageInput!) { createMessage(input: $input) { errors { type } } }',
      variables: { input },
    },
    company.contextFor(owner.id, company.workspacesOf(owner)[0]?.id),
  );
  expect(answer).toMatchObject({ data: { createMessage: { errors: [] } } });
}

test('what happens between the first load and the start of the subscription is read as well', async () => {
  // Cut before the screen is mounted, the line lets the first load through but no subscription.
  // The second message therefore causes no event that the phone could hear, and can show only by
  // being read again.
  line.cut();
  const { id: userId } = person(company.db, 'owner');
  const channelId = company.db.ChannelMember.find({ userId })?.chatChannelId ?? '';
  await write(channelId, 'Good morning');
  await mount(<Conversation channelId={channelId} />, { as: 'owner', company });
  await screen.findByText('Good morning');
  await write(channelId, 'Hurry up');
  line.restore();
  await screen.findByText('Hurry up', {}, { timeout: 4000 });
});

test('events arrive over one connection, and what was missed during a lost one is read afterwards', async () => {
  const { id: userId } = person(company.db, 'owner');
  const channelId = company.db.ChannelMember.find({ userId })?.chatChannelId ?? '';
  jest.spyOn(company.events, 'listen');
  await mount(<Conversation channelId={channelId} />, { as: 'owner', company });
  const heard: string[] = [];
  const listen = () =>
    NorkSubscription.subscribe(
      GraphqlClientSetup.client,
      MessageAdded,
      { channelId },
      { onEvent: ({ messageAdded }) => heard.push(messageAdded.message.message ?? '') },
    );
  const stop = listen();
  await screen.findByText('Connected');
  // "Connected" tells of the connection, not of the subscriptions on it. The two calls are those
  // of the component and of `listen`; a message written before both are in place would be missed
  // by one.
  await waitFor(() => expect(company.events.listen).toHaveBeenCalledTimes(2));
  await write(channelId, 'Good morning');
  await screen.findByText('Good morning');
  // One entry for two subscriptions: they share the connection.
  expect(connections).toEqual([`actioncable-v1-json,${CurrentSession.getToken()}`]);

  line.cut();
  await screen.findByText('Disconnected');
  await write(channelId, 'Is anybody there?');
  line.restore();
  await screen.findByText('Is anybody there?', {}, { timeout: 4000 });
  await write(channelId, 'Now you are');
  await screen.findByText('Now you are');
  expect(screen.getAllByText('Good morning')).toHaveLength(1);
  // The message from the time without a line is on the screen but not here: it came by reading
  // again, not as an event.
  expect(heard).toEqual(['Good morning', 'Now you are']);
  stop();

  await signIn(company, userId);
  act(() => listen());
  await waitFor(() => expect(connections.at(-1)).toBe(`actioncable-v1-json,${CurrentSession.getToken()}`));
  // The first connection, the one after the cut, and the one that carries the new session's token.
  expect(connections).toHaveLength(3);
});
