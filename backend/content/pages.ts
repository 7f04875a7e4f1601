const THIS_MACHINE = ['localhost', '127.0.0.1', '[::1]'];

/**
 * Address of a plain page of the airline's website, as CMS data links to it. The app takes no link to a bare
 * "localhost", so on this machine the pages have a host name of their own, which browsers find by themselves.
 */
export function pageUrl(origin: string, path: string): string {
  const { hostname, port, protocol } = new URL(origin);
  if (!THIS_MACHINE.includes(hostname)) return `${origin}/web/${path}`;
  return `${protocol}//pages.localhost${port ? `:${port}` : ''}/${path}`;
}
