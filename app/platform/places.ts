/*
 * Asks a places service for address suggestions and for the coordinates of a chosen one. Both
 * questions go through `ask`, which picks the host, adds key and language, and limits the time. An
 * unwanted answer becomes a `PlacesRefusal`, while a lost connection or a timeout rejects with the
 * error of `fetch` itself.
 */
import { buildSettings } from '#/platform/buildSettings';
import { ownServer } from '#/platform/ownServer';

export type PlacePrediction = {
  place_id: string;
  description: string;
  structured_formatting: { main_text: string; secondary_text?: string };
};

type Location = { lat: number; lng: number };
type Answer = {
  status: string;
  predictions?: PlacePrediction[];
  result?: { geometry?: { location?: Location } };
};

/** The service answered, but not with what was asked for. */
export class PlacesRefusal extends Error {
  override name = 'PlacesRefusal';
}

const timeout = 15_000;

/** The local server stands in for the service in the browser, and in a build without a key. */
function host(): string {
  const { GOOGLE_API_KEY, API_ENDPOINT_ANDROID = '' } = buildSettings;
  if (GOOGLE_API_KEY && !ownServer.api) return 'https://maps.googleapis.com';
  // Keeps the scheme, host and port and drops a path such as `/api/v2`. Text that doesn't begin
  // with a scheme gives an empty host.
  return /^https?:\/\/[^/]+/.exec(ownServer.api ?? API_ENDPOINT_ANDROID)?.[0] ?? '';
}

async function ask(what: 'autocomplete' | 'details', parameters: Record<string, string>): Promise<Answer> {
  const query = Object.entries({ ...parameters, key: buildSettings.GOOGLE_API_KEY ?? '', language: 'en' })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), timeout);
  try {
    const response = await fetch(`${host()}/maps/api/place/${what}/json?${query}`, {
      signal: request.signal,
    });
    if (!response.ok) throw new PlacesRefusal(`HTTP ${response.status}`);
    const answer = (await response.json()) as Answer;
    // The service reports refusals in the body of a successful response. `ZERO_RESULTS` passes, so
    // that `suggest` can answer with an empty list.
    if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS') throw new PlacesRefusal(answer.status);
    return answer;
  } finally {
    // Cleared only here, so the time limit covers reading the body as well as waiting for the
    // headers.
    clearTimeout(timer);
  }
}

/** Address autocomplete, always in English. */
export const places = {
  suggest: async (input: string) => (await ask('autocomplete', { input })).predictions ?? [],
  async locate({ place_id }: PlacePrediction): Promise<Location> {
    const location = (await ask('details', { place_id, fields: 'geometry' })).result?.geometry?.location;
    if (!location) throw new PlacesRefusal('The place has no location');
    return location;
  },
};
