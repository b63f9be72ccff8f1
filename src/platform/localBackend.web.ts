const port = process.env.EXPO_PUBLIC_LOCAL_PORT;

/** The local backend serves the page itself; with hot reload the page comes from another port. */
export const localBackend = () => {
  const { protocol, hostname, origin } = globalThis.location ?? { origin: 'http://localhost:8080' };
  return port ? `${protocol}//${hostname}:${port}` : origin;
};
