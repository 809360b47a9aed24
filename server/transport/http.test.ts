/*
 * Runs the real server on a free port with a small company and talks to it over HTTP, raw sockets
 * and WebSockets. Before a test a fresh data folder is made and a server started on it. The
 * helpers read the shared `server` when they are called, so a test can restart it or change its
 * address and they follow. People sign in and faults are set through the control addresses, while
 * some tests look straight into `server.company`, which lives in this same process.
 */
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { request as httpRequest, type IncomingHttpHeaders } from 'node:http';
import { type AddressInfo, connect, createServer } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import WebSocket from 'ws';
import { Company } from '#server/core/company';
import { startServer } from '#server/start';
import { createHttpServer } from './http';

// The doors are tested with few rules and people, so that nothing of the sample company matters.
jest.mock('#server/sample', () => ({
  samples: [jest.requireActual('#server/testing/smallCompany').smallCompany],
}));
// Jest lifts this call above the imports, so the factory fetches the rules with requireActual
// instead of using imported names.
jest.mock('#server/rules', () => ({
  allRules: [
    jest.requireActual('#server/rules/session').sessionRules,
    jest.requireActual('#server/rules/uploads').uploadRules,
    {
      subscriptions: {
        // Decides whether a published event reaches a subscriber: the first argument holds what
        // was subscribed to, the second what was published. With channelId "team", an event for
        // "others" is held back and one for "team" goes out.
        channelUpdated: (args: { channelId: string }, { chatChannel }: { chatChannel: { id: string } }) =>
          chatChannel.id === args.channelId,
      },
    },
  ],
}));

// The first start loads the web server.
jest.setTimeout(30_000);

type Server = Awaited<ReturnType<typeof startServer>>;

/**
 * Kept apart from the server so that a test can stop one server and start the next on the same
 * data.
 */
let dataDir: string;
let server: Server;

const start = async () => {
  // Port 0 lets the system choose a free port, so the address has to be taken from `server.url`.
  server = await startServer({ port: 0, dataDir });
};
beforeEach(async () => {
  dataDir = mkdtempSync(join(tmpdir(), 'company-'));
  await start();
});
afterEach(async () => {
  // Stops the server that `start` set last, and only then removes the folder it was working in.
  await server.stop();
  rmSync(dataDir, { recursive: true });
});

/** Node's own request: the environment of these tests has the phone's `fetch`. */
function send(
  path: string,
  { method = 'GET', headers = {}, body = '' as string | Buffer | object } = {},
): Promise<{ status: number; headers: IncomingHttpHeaders; text: string }> {
  // Strings and buffers go out as they are, which lets a test send multipart or empty bodies;
  // other objects become JSON.
  const content = typeof body === 'string' || Buffer.isBuffer(body) ? body : JSON.stringify(body);
  return new Promise((resolve, reject) => {
    // Without an agent a request gets a connection of its own, so one that a fault has ended is
    // not picked up by the next request.
    const outgoing = httpRequest(`${server.url}${path}`, { method, headers, agent: false }, (answer) => {
      let text = '';
      answer.on('data', (part) => {
        text += part;
      });
      // A connection lost in the middle of an answer shows up here, while one lost before the
      // headers shows up on the outgoing request. Both must reject, or a test of a "cut" or a
      // "drop" would wait until its timeout.
      answer.on('error', reject);
      answer.on('end', () => resolve({ status: answer.statusCode ?? 0, headers: answer.headers, text }));
    });
    outgoing.on('error', reject);
    outgoing.end(content);
  });
}

/**
 * The status is dropped, so a refused wish comes back as an object with `error` and doesn't throw.
 */
const control = async (path: string, body: object = {}) =>
  JSON.parse((await send(`/control/${path}`, { method: 'POST', body })).text);

/**
 * No workspace is sent, so the person's first one is used. The header joins token and workspace
 * with "@"; the bare token is returned as well because the WebSocket tests need it alone.
 */
const signIn = async (email: string) => {
  const { jwtToken, workspaceId } = await control('sign-in', { email });
  return { token: jwtToken as string, authorization: `Bearer ${jwtToken}@${workspaceId}` };
};

/**
 * The default header has nothing on either side of the "@", which stands for somebody who isn't
 * signed in. Without an input the variables are undefined, and JSON leaves them out.
 */
async function graphql(query: string, authorization = 'Bearer @', input?: object) {
  const answer = await send('/graphql', {
    method: 'POST',
    headers: { Authorization: authorization, 'Content-Type': 'application/json' },
    body: { query, variables: input && { input } },
  });
  // An answer that isn't a JSON object, such as the plain text of an "http500" fault, yields only
  // its status.
  return { status: answer.status, ...(answer.text.startsWith('{') ? JSON.parse(answer.text) : {}) };
}

test('faults befall the next calls of an operation, and only those', async () => {
  const { authorization } = await signIn('emil@example.com');
  const ask = () => graphql('query WhoAmIQuery { whoami { id } }', authorization);
  const good = { status: 200, data: { whoami: { id: 'emil' } } };
  // The two drops are spent on the first and third calls. The query between them has no name, so
  // it passes and uses up neither, and the fourth call is answered.
  await control('faults', { operation: 'WhoAmIQuery', kind: 'drop', times: 2 });
  await expect(ask()).rejects.toThrow();
  expect(await graphql('{ whoami { id } }', authorization)).toEqual(good);
  await expect(ask()).rejects.toThrow();
  expect(await ask()).toEqual(good);
  await control('faults', { operation: 'WhoAmIQuery', kind: 'cut' });
  // The headers and half of the body arrive before the connection ends, hence "aborted" and not a
  // failure to get any answer.
  await expect(ask()).rejects.toThrow('aborted');
  await control('faults', { operation: 'WhoAmIQuery', kind: 'http500' });
  expect((await ask()).status).toBe(500);
  await control('faults', { operation: 'WhoAmIQuery', kind: 'error', message: 'Broken' });
  expect(await ask()).toMatchObject({ status: 200, errors: [{ message: 'Broken' }] });

  // The HTTP layer doesn't take the kind "refuse", so this one shows inside the GraphQL result,
  // with a null result and a typed error. It is set for Unlink, so WhoAmIQuery is answered as
  // usual afterwards.
  await control('faults', { operation: 'Unlink', kind: 'refuse', type: 'record_not_found', delay: 50 });
  const unlink =
    'mutation Unlink($input: UnlinkUserFromDeviceInput!) { unlinkFromDevice(input: $input) { result errors { type } } }';
  expect(await graphql(unlink, authorization, { token: 'x' })).toMatchObject({
    data: { unlinkFromDevice: { result: null, errors: [{ type: 'record_not_found' }] } },
  });
  expect(await ask()).toEqual(good);
});

test('a port is taken too when another program has only one of the addresses of "localhost"', async () => {
  const addresses = Object.values(networkInterfaces()).flatMap((each) => each ?? []);
  // The other program holds a single loopback address, the IPv6 one where the machine has it.
  // Starting must then fail with EADDRINUSE even if the other address is still free.
  const host = addresses.some(({ address }) => address === '::1') ? '::1' : '127.0.0.1';
  const other = createServer();
  await new Promise<void>((resolve) => other.listen(0, host, resolve));
  const { port } = other.address() as AddressInfo;
  await expect(startServer({ port, dataDir })).rejects.toMatchObject({ code: 'EADDRINUSE', port });
  other.close();
});

test('people stay signed in and keep what they did over a restart', async () => {
  const { authorization } = await signIn('emil@example.com');
  const link =
    'mutation M($input: LinkUserWithDeviceInput!) { linkWithDevice(input: $input) { result { id } } }';
  const linked = await graphql(link, authorization, { token: 'phone', appVersion: '1', buildVersion: '1' });
  // The same data folder is used again, and the header from before the restart must still be
  // accepted.
  await server.stop();
  await start();
  expect(await graphql('{ whoami { id } }', authorization)).toMatchObject({
    data: { whoami: { id: 'emil' } },
  });
  // The same id shows that the device was read back and not made anew.
  expect(server.company.db.UserDevice.find({ token: 'phone' })?.id).toBe(
    linked.data.linkWithDevice.result.id,
  );
  // A reset ends the sessions too. The old header is then no error; it just means nobody, so
  // `whoami` is null.
  await control('reset');
  expect(await graphql('{ whoami { id } }', authorization)).toMatchObject({ data: { whoami: null } });
});

test('hours later the page with the phone finds a company that has gone on', async () => {
  const catchUp = jest.spyOn(server.company, 'catchUp');
  await send('/');
  expect(catchUp).not.toHaveBeenCalled();
  // Moves the clock directly, because the control would also call `keepUp`. The page loaded before
  // the move must cause no catching up, and the two loads after it must cause one between them.
  server.company.clock.advance(8 * 60);
  await send('/');
  await send('/');
  expect(catchUp).toHaveBeenCalledTimes(1);
});

test('a new start also tells what the last server has left out while it ran on', async () => {
  // Has to be read before the stop, since `start` replaces `server` and with it the company.
  const { caughtUpAt, clock } = server.company;
  clock.advance(8 * 60);
  await server.stop();
  // The spy sits on the prototype because the company that will make the call doesn't exist until
  // `start` builds it.
  const catchUp = jest.spyOn(Company.prototype, 'catchUp');
  await start();
  expect(catchUp).toHaveBeenCalledWith(caughtUpAt);
});

test('a file goes to storage with its signed form only, and is served from there', async () => {
  const { authorization } = await signIn('emil@example.com');
  const { data } = await graphql(
    'mutation M($input: GenerateDirectUploadUrlInput!) { generateUploadUrl(input: $input) { result { key uri xAmzSignature } } }',
    authorization,
    { uploader: 'PHOTO' },
  );
  const { key, uri, xAmzSignature } = data.generateUploadUrl.result;
  const boundary = '----FormBoundary7MA4YWxkTrZu0gW';
  // Writes the multipart body by hand, so that signature and content can be varied separately. A
  // boundary line starts with two extra dashes and the closing one also ends with two; `more` adds
  // the file name and type to the file's part.
  const upload = (signature: string, content: string) => {
    const part = (name: string, value: string, more = '') =>
      `--${boundary}\r\nContent-Disposition: form-data; name="${name}"${more}\r\n\r\n${value}\r\n`;
    // Only the path of the given address is used, as `send` puts the server's address in front.
    return send(new URL(uri).pathname, {
      method: 'POST',
      headers: {
        'Content-Type': `multipart/form-data; boundary=${boundary}`,
        Origin: 'http://localhost:8081',
      },
      body: [
        part('key', key),
        part('x-amz-signature', signature),
        part('Content-Type', 'image/jpeg'),
        part('file', content, '; filename="me.jpg"\r\nContent-Type: image/jpeg'),
        `--${boundary}--\r\n`,
      ].join(''),
    });
  };
  // A wrong signature and then an empty file are refused before the same form, with the right
  // signature and some content, is accepted.
  expect((await upload('guessed', 'photo')).status).toBe(403);
  expect((await upload(xAmzSignature, '')).text).toContain('EntityTooSmall');
  const { status, headers } = await upload(xAmzSignature, 'photo');
  expect([status, headers['access-control-expose-headers']]).toEqual([200, 'Location']);
  // The key is percent-encoded inside the Location, so it is decoded first and then cut off after
  // the last ".com/".
  const stored = decodeURIComponent(headers.location ?? '')
    .split('.com/')
    .at(-1)!;
  expect(stored).toMatch(/^photos\/\w+\/me\.jpg$/);
  // The company's own file origin has been replaced by the address under which this client reached
  // the server.
  expect(headers.location).toMatch(server.url);
  const served = await send(new URL(server.company.files.url(stored)).pathname);
  expect([served.text, served.headers['content-type']]).toEqual(['photo', 'image/jpeg']);
});

test('other sites can neither steer nor read', async () => {
  const steer = {
    method: 'POST',
    headers: { Origin: 'https://example.com' },
    body: { email: 'olga@example.com' },
  };
  expect((await send('/control/sign-in', steer)).status).toBe(403);
  // The encoded slashes keep the URL parser from folding the dots away, so the path climbs only
  // once it is decoded. The folder lookup then finds it outside the folder, and because the name
  // has an extension no page stands in for it.
  expect((await send('/..%2f..%2fpackage.json')).status).toBe(404);
});

test('the controls answer only this machine, under its own names', async () => {
  // Host and Origin agree here, so the origin check lets the request through and the check of the
  // machine's own names has to refuse it.
  const rebound = { Host: 'rebound.example:4000', Origin: 'http://rebound.example:4000' };
  expect((await send('/control/outbox', { headers: rebound })).status).toBe(403);
  expect((await send('/control/outbox', { headers: { Host: '127.0.0.1:4000' } })).status).toBe(200);

  // Another device can claim any name. Not every machine has a network, so the sender's address is put in.
  const open = createHttpServer(server.company, { folders: {} }).listen(0, '127.0.0.1');
  open.on('connection', (socket) =>
    Object.defineProperty(socket, 'remoteAddress', { value: '192.168.1.77' }),
  );
  await once(open, 'listening');
  // Points the helpers at this second server. The name "localhost" is in order there, so the
  // sender's address alone makes the control answer 403, while GraphQL still answers 200.
  server.url = `http://localhost:${(open.address() as AddressInfo).port}`;
  const [steered, asked] = await Promise.all([send('/control/outbox'), graphql('{ whoami { id } }')]);
  open.close();
  expect([steered.status, asked.status]).toEqual([403, 200]);
});

test('whoever signs in by code is answered as that person, with their roles', async () => {
  const { data } = await graphql(
    'mutation M($input: RequestLoginSessionInput!) { requestLoginSession(input: $input) { result { id } } }',
    undefined,
    { authenticationMethod: 'EMAIL', authenticationValue: 'olga@example.com' },
  );
  // The code is taken from the stored message, where the person would read it.
  const otpCode = server.company.db.Message.find({ kind: 'code' })?.text;
  const answer = await graphql(
    'mutation M($input: VerifyOtpInput!) { verifyOtp(input: $input) { result { whoami { roles { code } } } } }',
    undefined,
    { loginSessionId: data.requestLoginSession.result.id, otpCode },
  );
  // The request itself came without a session, so the roles must be those of the person the code
  // has just signed in.
  expect(answer.data.verifyOtp.result.whoami.roles).toContainEqual({ code: 'OWNER' });
});

test("a folder's files are sent whole, and its page stands for addresses without a file", async () => {
  const script = readFileSync(join(__dirname, '../page/phone.js'), 'utf8');
  // The first path has a file. The second has neither file nor extension and gets the folder's
  // page. The third has an extension, so it is reported as absent.
  const [file, page, absent] = await Promise.all(
    ['/phone/phone.js', '/phone/any', '/phone/absent.js'].map((path) => send(path)),
  );
  // The length is compared in bytes, which differs from the string's length as soon as a character
  // takes more than one.
  expect([file?.text, file?.headers['content-length']]).toEqual([script, String(Buffer.byteLength(script))]);
  expect([page?.status, page?.headers['content-type'], absent?.status]).toEqual([
    200,
    'text/html; charset=utf-8',
    404,
  ]);
});

test('broken requests and frames end only their own connection', async () => {
  // "//" is still a path and gets the page. "*" doesn't start with a slash, "/%" can't be decoded,
  // and a GET of /graphql has no query, so these three are the caller's mistakes and give 400.
  for (const [target, status] of [
    ['//', 200],
    ['*', 400],
    ['/%', 400],
    ['/graphql', 400],
  ]) {
    // A bare socket sends the target exactly as written, without a client that tidies or rejects
    // it first.
    const line = connect(Number(new URL(server.url).port), '127.0.0.1');
    line.write(`GET ${target} HTTP/1.1\r\nHost: localhost\r\n\r\n`);
    expect(String(await once(line, 'data'))).toMatch(`HTTP/1.1 ${status}`);
    line.destroy();
  }
  const { token, authorization } = await signIn('emil@example.com');
  const socket = new WebSocket(`${server.url.replace('http', 'ws')}/cable`, ['actioncable-v1-json', token]);
  // Waits for the first message, so that the broken frame meets a connection that is fully open.
  await once(socket, 'message');
  // Text that isn't UTF-8.
  socket.send(Buffer.from([0xff]), { binary: false });
  await once(socket, 'close');
  expect(await control('clock', { advance: 1e15 })).toHaveProperty('error');
  // The session from before the broken frame still works, so neither that frame nor the refused
  // clock change has harmed the server.
  expect((await graphql('{ whoami { id } }', authorization)).data).toEqual({ whoami: { id: 'emil' } });
});

test('events reach those who subscribed, in the words of ActionCable', async () => {
  const { token } = await signIn('emil@example.com');
  // The token travels as one more subprotocol beside those of ActionCable; the server must choose
  // the ActionCable one and not echo the token.
  const socket = new WebSocket(`${server.url.replace('http', 'ws')}/cable`, [
    'actioncable-v1-json',
    'actioncable-unsupported',
    token,
  ]);
  // biome-ignore lint/suspicious/noExplicitAny: each message has its own shape
  const heard: any[] = [];
  // Messages queue up in `heard` and `wake` releases a waiting `next`. Pings come at any time, so
  // they are left out of the queue, yet they still wake.
  let wake = () => {};
  socket.on('message', (data) => {
    const message = JSON.parse(String(data));
    if (message.type !== 'ping') heard.push(message);
    wake();
  });
  const next = async () => {
    // A loop and not a single wait, because a ping can wake it while the queue is still empty.
    while (heard.length === 0) await new Promise<void>((resolve) => (wake = resolve));
    return heard.shift();
  };
  // `data` is JSON inside JSON, and the identifier is a string of JSON as well. The server sends
  // that string back, so the expectations compare it whole.
  const say = (command: string, identifier: string, data?: object) =>
    socket.send(JSON.stringify({ command, identifier, ...(data && { data: JSON.stringify(data) }) }));

  expect(await next()).toEqual({ type: 'welcome' });
  expect(socket.protocol).toBe('actioncable-v1-json');
  // A workspace that isn't this person's is rejected, but the socket stays open and takes the next
  // subscription.
  const stranger = JSON.stringify({ channel: 'GraphqlChannel', channelId: '1', workspace_id: 'another' });
  say('subscribe', stranger);
  expect(await next()).toEqual({ identifier: stranger, type: 'reject_subscription' });

  const identifier = JSON.stringify({ channel: 'GraphqlChannel', channelId: '2', workspace_id: 'cafe' });
  say('subscribe', identifier);
  expect(await next()).toEqual({ identifier, type: 'confirm_subscription' });
  const query = 'subscription S($id: ID!) { channelUpdated(channelId: $id) { __typename } }';
  say('message', identifier, { action: 'execute', query, variables: { id: 'team' }, operationName: 'S' });
  // The first answer carries no event; it only confirms that the query is running and that more
  // will follow.
  expect(await next()).toEqual({ identifier, message: { result: { data: {} }, more: true } });

  server.company.events.publish('channelUpdated', { chatChannel: { id: 'others' } });
  server.company.events.publish('channelUpdated', { chatChannel: { id: 'team' } });
  expect(await next()).toEqual({
    identifier,
    message: { result: { data: { channelUpdated: { __typename: 'ChannelUpdatedPayload' } } }, more: true },
  });
  say('unsubscribe', identifier);
  socket.close();
});

test('addresses are completed while they are typed, with the place of the chosen one', async () => {
  const ask = async (path: string) => JSON.parse((await send(`/maps/api/place/${path}`)).text);
  const { predictions } = await ask('autocomplete/json?input=890%20fifth%20av&key=any&language=en');
  expect(predictions).toEqual([
    {
      place_id: expect.any(String),
      description: '890 Fifth Avenue, New York, NY, USA',
      structured_formatting: { main_text: '890 Fifth Avenue', secondary_text: 'New York, NY, USA' },
    },
  ]);
  // The place_id from the predictions is the only link between the two calls.
  const { result } = await ask(`details/json?place_id=${predictions[0].place_id}`);
  // One digit of precision accepts a difference below 0.05, so anything between 40.75 and 40.85
  // passes.
  expect(result.geometry.location.lat).toBeCloseTo(40.8, 1);
  expect(await ask('autocomplete/json?input=nowhere')).toEqual({ status: 'ZERO_RESULTS', predictions: [] });
});
