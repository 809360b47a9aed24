import { device, inFront } from './device';
import { turboModule } from './nativeModule';

/** The rough position is asked for together with the exact one. */
const short = (name: string) => name.replace('android.permission.', '').replace('COARSE', 'FINE');
const stateOf = (name: string) => device.permissions[short(name)] ?? 'ask';
export const isGranted = (name: string) => stateOf(name) === 'granted';

/** Android asks a second time after a refusal, and never again after that. */
function ask(name: string) {
  const before = stateOf(name);
  if (before === 'granted' || before === 'never') return before;
  device.asked.push(short(name));
  const isAgreed = (device.answers[short(name)] ?? 'granted') === 'granted';
  const after = isAgreed ? 'granted' : before === 'refused' ? 'never' : 'refused';
  device.permissions[short(name)] = after;
  return after;
}

async function request(names: string[]) {
  const opensDialog = names.some((name) => ['ask', 'refused'].includes(stateOf(name)));
  // Both kinds of position are one question, and one refusal.
  const askAll = () => {
    const answers = new Map([...new Set(names.map(short))].map((name) => [name, ask(name)] as const));
    return names.map((name) => answers.get(short(name))!);
  };
  return opensDialog ? inFront(askAll) : askAll();
}

// ---- react-native-permissions: "blocked" is known only from a request.
const results = { ask: 'denied', refused: 'denied', never: 'blocked', granted: 'granted' } as const;
const check = (name: string) => (isGranted(name) ? 'granted' : 'denied');
const requestMultiple = async (names: string[]) => {
  const answers = await request(names);
  return Object.fromEntries(names.map((name, index) => [name, results[answers[index]!]]));
};

export const permissionModules = {
  RNPermissions: turboModule('RNPermissions', {
    check: async (name: string) => check(name),
    checkMultiple: async (names: string[]) => Object.fromEntries(names.map((name) => [name, check(name)])),
    request: async (name: string) => (await requestMultiple([name]))[name],
    requestMultiple,
    shouldShowRequestRationale: async (name: string) => stateOf(name) === 'refused',
    openSettings: async () => void device.opened.push('settings'),
  }),
};

// ---- Expo's modules
export function expoPermission(name: string) {
  const state = stateOf(name);
  return {
    granted: state === 'granted',
    status: { ask: 'undetermined', granted: 'granted', refused: 'denied', never: 'denied' }[state],
    canAskAgain: state !== 'never',
    expires: 'never',
  };
}

export async function requestExpoPermission(name: string) {
  await request([name]);
  return expoPermission(name);
}
