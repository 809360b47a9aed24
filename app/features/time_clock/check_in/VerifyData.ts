import type { WifiNetwork } from '#/platform/wifi';

/** What a proof view has found good enough for a punch. A selfie is taken only when the slide is completed. */
export type VerifyData =
  { kind: 'location'; geoLat: number; geoLong: number } | ({ kind: 'wifi' } & WifiNetwork);

export type SetVerifyData = (data: VerifyData | undefined) => void;
