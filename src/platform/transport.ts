type Transport = (address: string, init: RequestInit) => Promise<Response>;

let transport: Transport = (address, init) => fetch(address, init);

/** Sends one HTTP request; rejects only when there was no answer at all. */
export const send: Transport = (address, init) => transport(address, init);

/** Puts another way of sending in place, such as the local back end inside a test; returns the undo function. */
export function installTransport(next: Transport): () => void {
  const previous = transport;
  transport = next;
  return () => {
    transport = previous;
  };
}
