const escaped = (text: string): string =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** Stands for a page of the airline's website: it says which one, so that a link can be checked by eye. */
export function webPage(request: Request): Response {
  const { pathname, search } = new URL(request.url);
  const path = escaped(pathname.replace(/^\/web\//, '/') + search);
  return new Response(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Zenqora website</title>
<style>body{font:16px/1.5 system-ui,sans-serif;max-width:34rem;margin:15vh auto;padding:0 24px;color:#020c41}
code{background:#eef0f6;padding:2px 6px;border-radius:5px;overflow-wrap:anywhere}</style>
<h1>Zenqora website</h1><p>This is where <code>${path}</code> of the airline’s website would open.</p></html>`,
    { headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  );
}
