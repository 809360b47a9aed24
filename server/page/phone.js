// The panel beside the phone. What it sets lies in the browser's storage, where the application reads it
// (app/platform/panel.web.ts); what happens once goes through the channel of the same name.
const key = 'norvik.panel';
/**
 * Reaches the other pages of this origin and keeps nothing: an event told while nobody listens is
 * lost.
 */
const channel = new BroadcastChannel(key);
const tell = (name, event) => channel.postMessage({ name, event });
const at = (id) => document.getElementById(id);
/**
 * Without a body the second argument is undefined and `fetch` sends a GET; any object, even `{}`,
 * makes it a POST. An answer with an error status is thrown with the server's own words, so
 * callers only see good values.
 */
const ask = async (path, body) => {
  const answer = await fetch(`/control/${path}`, body && { method: 'POST', body: JSON.stringify(body) });
  const value = await answer.json();
  if (!answer.ok) throw new Error(value.error);
  return value;
};

const saved = () => JSON.parse(localStorage.getItem(key) ?? '{}');
/**
 * Writes the whole object anew, so that the other settings survive. JSON drops undefined, so
 * saving undefined removes the entry.
 */
const save = (name, value) => localStorage.setItem(key, JSON.stringify({ ...saved(), [name]: value }));

function element(name, fields = {}, ...children) {
  const made = Object.assign(document.createElement(name), fields);
  made.append(...children);
  return made;
}

const frame = document.querySelector('iframe');

// ---- a phone's lists have no scroll bars, which would take their width
function hideScrollBars() {
  const style = element('style', { textContent: '* { scrollbar-width: none }' });
  // Firefox has none until the page arrives.
  frame.contentDocument.head?.append(style);
  frame.contentDocument.addEventListener('wheel', turnSideways, { passive: true });
}
// Each load brings a new document without the style and the listener.
frame.addEventListener('load', hideScrollBars);
// The first page may have loaded before this script ran, and then no load event would come for it.
hideScrollBars();

/** Without its bar a row, such as an editor's tools, has nothing else that a plain mouse could move it by. */
function turnSideways({ target, deltaY }) {
  const scrolls = (overflow) => /auto|scroll/.test(overflow);
  let row;
  for (let each = target; each; each = each.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(each);
    // Anything on the way up that can scroll vertically keeps the wheel for itself, even if a row
    // was found inside it.
    if (scrolls(overflowY) && each.scrollHeight > each.clientHeight) return;
    // The innermost row wins, since `??=` leaves the first one found in place.
    if (scrolls(overflowX) && each.scrollWidth > each.clientWidth) row ??= each;
  }
  row?.scrollBy(deltaY, 0);
}

// ---- the phone's Back key
at('back').addEventListener('click', () => {
  // The key starts at the focused element and bubbles up from there, as one from a keyboard would.
  const target = frame.contentDocument.activeElement ?? frame.contentDocument.body;
  // Each window has its own event classes; one from the frame passes `instanceof` checks made
  // inside it.
  const { KeyboardEvent } = frame.contentWindow;
  target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true }));
  // The click moved the focus to the panel; this gives it back to the phone.
  frame.focus();
});

// ---- people
const roleNames = {
  OWNER: 'owner',
  SCHEDULE_MANAGER: 'manager',
  PAYROLL_ADMIN: 'payroll',
  CONTRACTOR: 'contractor',
  EMPLOYEE: 'employee',
};
/**
 * Shows the initials of the first two words, "Ada May Berg" as "AM". The photo replaces them only
 * once it has loaded, so a missing or broken one leaves the letters.
 */
function faceOf({ name, avatarUrl }) {
  const letters = name.split(' ').map((part) => part[0]);
  const face = element('div', { className: 'face' }, letters.slice(0, 2).join(''));
  if (!avatarUrl) return face;
  const photo = element('img', { src: avatarUrl, alt: '' });
  photo.addEventListener('load', () => face.replaceChildren(photo));
  return face;
}

async function showPeople() {
  const all = await ask('people');
  // One of each kind comes first, to be seen without scrolling.
  const firsts = ['owner', 'manager', 'employee'].flatMap((kind) => all.filter(({ as }) => as === kind));
  // A Set keeps the first place of each object: firsts [c, a] and all [a, b, c] give c, a, b.
  const people = [...new Set([...firsts, ...all])];
  // One button for each active workspace: a person with two appears twice, one with none not at
  // all.
  const entries = people.flatMap((person) => {
    const places = person.workspaces.filter(({ state }) => state === 'ACTIVE');
    return places.map((place) => ({ person, place }));
  });
  at('people').replaceChildren(
    ...entries.map(({ person, place }) => {
      const roles = place.roles.map((role) => roleNames[role] ?? role).join(', ');
      const button = element(
        'button',
        { type: 'button' },
        faceOf(person),
        element('span', {}, person.name, element('small', {}, `${roles} · ${place.name}`)),
      );
      button.addEventListener('click', async () => {
        // If this is refused, the lines below don't run: the phone hears nothing and the pressed
        // button stays as it was.
        const session = await ask('sign-in', { userId: person.id, workspaceId: place.id });
        tell('signIn', session);
        for (const each of at('people').children) each.setAttribute('aria-pressed', String(each === button));
      });
      return button;
    }),
  );
}

// ---- a changed server: what the phone shows may be out of date
let start;
/**
 * The first answer is only remembered. A later one with another time means a restart, and the
 * frame reloads. When `ask` fails, `start` keeps its value, so the restart is still noticed at the
 * next answer.
 */
async function followServer() {
  const { startedAt } = await ask('start');
  if (start && start !== startedAt) frame.contentWindow.location.reload();
  start = startedAt;
}

// ---- outbox
let shown = '';
async function showOutbox() {
  // A server that doesn't answer counts as an empty outbox until the next round.
  const messages = (await ask('outbox').catch(() => [])).slice(0, 30);
  const stamp = messages.map(({ id }) => id).join();
  // Unchanged ids leave the rows alone, so the focus and a selection survive the polling. An empty
  // list always goes on: its stamp equals the initial `shown`, and the hint below would never
  // appear.
  if (stamp === shown && messages.length > 0) return;
  shown = stamp;
  const rows = messages.map((message) => {
    // Strings are appended as text nodes, so markup in a message is shown rather than run.
    const text =
      message.kind === 'code'
        ? element('b', { className: 'code' }, message.text)
        : message.kind === 'export'
          ? element('a', { href: message.url, target: '_blank' }, message.subject)
          : message.text;
    const row = element('p', {}, element('small', {}, `${message.kind} to ${message.to}`), element('br'));
    if (message.kind === 'email' || message.kind === 'push')
      row.append(element('b', {}, message.subject), element('br'));
    row.append(text);
    if (message.kind === 'push') {
      const open = element('button', { type: 'button', className: 'link' }, 'deliver');
      // Goes straight to the application through the channel; the server isn't asked, and the row
      // stays for another delivery.
      open.addEventListener('click', () =>
        tell('push', { title: message.subject, body: message.text, url: message.url, state: 'foreground' }),
      );
      row.append(' ', open);
    }
    return row;
  });
  const empty = element(
    'p',
    { className: 'quiet' },
    'One-time codes, e-mails, exports and push messages arrive here.',
  );
  at('outbox').replaceChildren(...(rows.length > 0 ? rows : [empty]));
}

// ---- device
function showChoice(id, options, toText) {
  const select = at(id);
  // Values may be objects, which only compare equal as text; that makes the order of their keys
  // matter. Undefined stays undefined here, and `indexOf` finds it too, so "none" is matched when
  // nothing is saved.
  const texts = options.map(([, value]) => JSON.stringify(value));
  select.replaceChildren(...options.map(([label], index) => element('option', { value: index }, label)));
  // An option's value is its index. With two sites, a saved "denied" position is index 5; a value
  // that is no longer offered gives -1 and shows the first option.
  select.value = String(Math.max(0, texts.indexOf(JSON.stringify(toText(saved()[id])))));
  select.addEventListener('change', () => save(id, options[Number(select.value)][1]));
}

/** Small enough for the browser's storage. */
async function toDataUrl(file) {
  // The height follows in proportion: 4000 × 3000 becomes 640 × 480. A file that can't be read as
  // an image rejects here, which leads to the alert in `showCamera`.
  const picture = await createImageBitmap(file, { resizeWidth: 640, resizeQuality: 'high' });
  const canvas = element('canvas', { width: picture.width, height: picture.height });
  canvas.getContext('2d').drawImage(picture, 0, 0);
  return canvas.toDataURL('image/jpeg', 0.8);
}

function showCamera() {
  const [select, chooser] = [at('camera'), at('cameraPicture')];
  const showSaved = () => {
    const { camera = 'drawn' } = saved();
    // The saved camera is either a plain string, which has no `picture`, or an object that holds
    // the data URL.
    select.value = camera.picture ? 'picture' : camera;
    // Choosing the same file again would otherwise fire no change event.
    chooser.value = '';
  };
  showSaved();
  // "picture" saves nothing by itself: it opens the file dialog, and only a file that was read is
  // saved. Cancelling or failing puts the select back to what is stored.
  select.addEventListener('change', () =>
    select.value === 'picture' ? chooser.click() : save('camera', select.value),
  );
  chooser.addEventListener('cancel', showSaved);
  chooser.addEventListener('change', () =>
    toDataUrl(chooser.files[0])
      .then((picture) => save('camera', { picture }))
      .catch(() => alert('This file is no picture.'))
      .finally(showSaved),
  );
}

async function showDevice() {
  const sites = await ask('places').catch(() => []);
  const positions = sites.map(({ name, lat, long }) => [`at ${name}`, { lat, long }]);
  const first = sites[0] ?? { lat: 43.6591, long: -70.2568 };
  // Stored before the select is built, so that the application has a position from the start. Only
  // `lat` and `long` are taken, in the order the options use, or the comparison by text would
  // miss.
  if (!saved().position) save('position', { lat: first.lat, long: first.long });
  // A degree of latitude is about 111 km, so 0.002 is some 220 metres and 0.4 some 44 kilometres
  // north of the first site.
  showChoice(
    'position',
    [
      ...positions,
      ['two streets away', { lat: first.lat + 0.002, long: first.long }],
      ['in another town', { lat: first.lat + 0.4, long: first.long }],
      ['no signal', 'unavailable'],
      ['refused', 'denied'],
    ],
    (value) => value,
  );
  const networks = sites
    .flatMap(({ networks = [] }) => networks)
    .map(({ ssid, bssid }) => [ssid, { ssid, bssid }]);
  showChoice(
    'wifi',
    [
      ['none', undefined],
      ...networks,
      ['Harbour Café Guests', { ssid: 'Harbour Café Guests', bssid: '3c:84:6a:10:22:9f' }],
    ],
    (value) => value,
  );
  const newer = { new_version: '99.0', new_updates: 'Swap shifts in two taps__Faster on older phones' };
  showChoice(
    'remoteConfig',
    [
      ['may be used', undefined],
      ['is too old', { ...newer, min_version_allow: '99.0' }],
    ],
    (value) => value,
  );
  const connection = at('connection');
  // `??` keeps a saved false; only a missing entry counts as connected.
  connection.checked = saved().connection ?? true;
  connection.addEventListener('change', () => save('connection', connection.checked));
  const permission = at('notificationPermission');
  permission.value = saved().notificationPermission ?? 'denied';
  permission.addEventListener('change', () => save('notificationPermission', permission.value));
  const contacts = at('contacts');
  contacts.value = saved().contacts === 'denied' ? 'denied' : '';
  // The empty choice becomes undefined, which removes the entry.
  contacts.addEventListener('change', () => save('contacts', contacts.value || undefined));
  // The application changes a permission when somebody answers its question.
  window.addEventListener('storage', (event) => {
    if (event.key === key) permission.value = saved().notificationPermission ?? 'denied';
  });
}

at('push').addEventListener('submit', (event) => {
  event.preventDefault();
  // The names of the form's fields become the keys of the push event.
  tell('push', Object.fromEntries(new FormData(event.target)));
});

at('gallery').addEventListener('click', () => tell('developerMenu', { title: 'Gallery' }));

at('reset').addEventListener('click', async () => {
  if (!confirm('Everything that was done in the sample company is thrown away, and everybody is signed out.'))
    return;
  // The server goes first: if it fails, the browser's data stays untouched. The empty object is
  // what makes this a POST.
  await ask('reset', {});
  indexedDB.databases().then((all) => {
    for (const { name } of all) indexedDB.deleteDatabase(name);
  });
  // Clears the panel's settings as well, so after the reload `showDevice` stores a first position
  // again.
  localStorage.clear();
  location.reload();
});

showPeople().catch(({ message }) =>
  at('people').replaceChildren(element('p', { className: 'quiet' }, message)),
);
showDevice();
showCamera();
showOutbox();
setInterval(() => {
  showOutbox();
  // Between two servers none answers.
  followServer().catch(() => {});
}, 2000);
