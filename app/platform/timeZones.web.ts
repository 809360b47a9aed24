/** Every browser knows all zones. */
export const timeZones = { install() {} };
