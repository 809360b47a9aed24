/** In the browser the application comes from the server that it talks to, which also stands in for the website. */
export const ownServer = {
  api: `${location.origin}/graphql`,
  socket: `${location.origin.replace('http', 'ws')}/cable`,
  website: `${location.origin}/website`,
  /** The panel beside the phone can demand a newer version. */
  checksForUpdate: 'true',
};
