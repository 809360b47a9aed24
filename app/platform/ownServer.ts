/** On a phone the server is always a setting of the build. */
export const ownServer: { api?: string; socket?: string; website?: string; checksForUpdate?: string } = {};
