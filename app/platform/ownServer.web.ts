/** In the browser the application comes from the server that it talks to. */
export const ownServer = {
  api: `${location.origin}/graphql`,
  socket: `${location.origin.replace('http', 'ws')}/cable`,
};
