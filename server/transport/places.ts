/*
 * Stands in for the service that completes addresses while somebody types them. It has the paths and answers of the
 * real one, so the application only asks another host.
 */

export const placesPath = '/maps/api/place/';

/**
 * A street's position here becomes part of its place_id, so add new ones at the end: reordering
 * makes ids already handed out point to another street.
 */
const streets: [street: string, town: string, lat: number, lng: number][] = [
  ['Commercial Street', 'Portland, ME, USA', 43.6555, -70.251],
  ['Congress Street', 'Portland, ME, USA', 43.657, -70.261],
  ['Exchange Street', 'Portland, ME, USA', 43.6577, -70.254],
  ['Harbour Street', 'Portland, ME, USA', 43.6569, -70.2489],
  ['Main Street', 'Yarmouth, ME, USA', 43.8006, -70.1867],
  ['Fifth Avenue', 'New York, NY, USA', 40.7715, -73.9675],
  ['Broadway', 'New York, NY, USA', 40.759, -73.9845],
  ['Michigan Avenue', 'Chicago, IL, USA', 41.885, -87.6245],
  ['Market Street', 'San Francisco, CA, USA', 37.7879, -122.4075],
  ['Peña Boulevard', 'Denver, CO, USA', 39.8561, -104.6737],
  ['Baker Street', 'London, UK', 51.5205, -0.1568],
  ['Friedrichstraße', 'Berlin, Germany', 52.507, 13.3904],
  ['Rue de Rivoli', 'Paris, France', 48.8606, 2.3376],
  ['Gran Vía', 'Madrid, Spain', 40.4203, -3.7058],
  ['Hàng Bài', 'Hanoi, Vietnam', 21.0225, 105.853],
  ['George Street', 'Sydney, Australia', -33.8688, 151.207],
];

/**
 * NFD splits accented letters into base and mark, and the marks are dropped: "Peña" becomes
 * "pena". The ß has no mark and stays.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** House numbers lie some metres apart. */
const metresApart = 0.00003;

function predictions(input: string) {
  const number = /\d+/.exec(input)?.[0] ?? '';
  const words = plain(input.replace(number, '')).match(/\p{L}+/gu) ?? [];
  // Without this, input such as "12" would match every street, since `every` is true for an empty
  // list.
  if (words.length === 0) return [];
  return streets.flatMap(([street, town], index) => {
    const name = plain(`${street} ${town}`).split(/[^\p{L}]+/u);
    // Each typed word must begin some word of the street or town, in any order: "port comm" finds
    // Commercial Street in Portland.
    if (!words.every((word) => name.some((part) => part.startsWith(word)))) return [];
    const mainText = `${number} ${street}`.trim();
    // The id carries all that `details` needs: "12 harb" gives street-3-12, and 0 stands for no
    // house number.
    return {
      place_id: `street-${index}-${number || 0}`,
      description: `${mainText}, ${town}`,
      structured_formatting: { main_text: mainText, secondary_text: town },
    };
  });
}

function details(placeId: string) {
  const [, index = '', number = ''] = /^street-(\d+)-(\d+)$/.exec(placeId) ?? [];
  // A malformed id leaves `index` empty, which Number would turn into 0, the first street; -1
  // finds nothing.
  const street = streets[Number(index || -1)];
  if (!street) return undefined;
  const [name, town, lat, lng] = street;
  // The remainder keeps the shift below 0.03 degrees: number 1250 moves the point north by 250 ×
  // 0.00003 = 0.0075.
  const location = { lat: lat + (Number(number) % 1000) * metresApart, lng };
  return { place_id: placeId, formatted_address: `${name}, ${town}`, geometry: { location } };
}

/**
 * The prefix is cut off by length alone, so the caller must already have matched `placesPath`.
 */
export function answerPlaces({ pathname, searchParams }: URL): object | undefined {
  switch (pathname.slice(placesPath.length)) {
    case 'autocomplete/json': {
      const found = predictions(searchParams.get('input') ?? '').slice(0, 5);
      return { status: found.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions: found };
    }
    case 'details/json': {
      const result = details(searchParams.get('place_id') ?? searchParams.get('placeid') ?? '');
      return result ? { status: 'OK', result } : { status: 'NOT_FOUND' };
    }
    default:
      return undefined;
  }
}
