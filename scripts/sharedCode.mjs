// The bundler puts whatever two lazy chunks have in common into one file, and every lazy screen would wait for all of it.
// Here that file is cut into pieces by who needs them.

/** What one more piece costs everybody who waits for it: a request, and words that compression has to learn anew. */
const COST_OF_PIECE = 1100;

/** How much more needless bytes and pieces count for a chunk that must open at once. */
const HASTE = 90;

const DEFINITION = /,(\d+),(\[[\d,nul]*\]|\{"[^\n]*\})\);(?:\n(?!__d\()[^\n]*)*\n?$/;
const LAZY_IMPORT = /\((\w+)\[(\d+)\],\1\.paths/g;

/** The modules that a script defines, each with those that it needs at once and those that it imports later. */
export function modulesOf(script) {
  return script
    .split(/^(?=__d\(function\()/m)
    .filter((text) => text.startsWith('__d('))
    .map((text) => {
      const [, id, map] = DEFINITION.exec(text) ?? [];
      if (!id) throw new Error(`A module is not written in the form that is expected: ${text.slice(-200)}`);
      const { paths: _paths, ...ids } = JSON.parse(map);
      const lazy = new Set([...text.matchAll(LAZY_IMPORT)].map(([, , index]) => index));
      const named = (isLazy) =>
        Object.entries(ids).flatMap(([index, other]) => (lazy.has(index) === isLazy ? (other ?? []) : []));
      return { id: Number(id), text, needs: named(false), imports: named(true) };
    });
}

/** Bytes that somebody fetches without needing them once the two are one, less what one piece fewer saves. */
function lossOf(one, other, urgent) {
  const weightOf = (users) => users.reduce((sum, user) => sum + (urgent.has(user) ? HASTE : 1), 0);
  const strangers = (piece, to) => weightOf([...piece.users].filter((user) => !to.users.has(user)));
  const common = weightOf([...one.users].filter((user) => other.users.has(user)));
  return one.size * strangers(other, one) + other.size * strangers(one, other) - COST_OF_PIECE * common;
}

/** The same pieces with two of them joined; nothing when no two are better off together. */
function joinClosest(pieces, urgent) {
  let best = { loss: 0 };
  for (const [index, one] of pieces.entries()) {
    for (const other of pieces.slice(index + 1)) {
      const loss = lossOf(one, other, urgent);
      if (loss < best.loss) best = { loss, one, other };
    }
  }
  const { one, other } = best;
  if (!one) return undefined;
  const joined = {
    users: new Set([...one.users, ...other.users]),
    text: one.text + other.text,
    size: one.size + other.size,
  };
  return [...pieces.filter((piece) => piece !== one && piece !== other), joined];
}

/**
 * Cuts the `shared` script. A piece's `users` are the modules whose `import()` has to wait for it; the `urgent` ones are
 * given by their ids.
 */
export function cutSharedCode(shared, otherScripts, urgent) {
  const toCut = modulesOf(shared);
  const all = new Map([...toCut, ...otherScripts.flatMap(modulesOf)].map((module) => [module.id, module]));
  const usersOf = new Map(toCut.map(({ id }) => [id, []]));
  for (const user of new Set([...all.values()].flatMap(({ imports }) => imports))) {
    const reached = new Set([user]);
    for (const id of reached) {
      usersOf.get(id)?.push(user);
      for (const needed of all.get(id)?.needs ?? []) reached.add(needed);
    }
  }

  const byUsers = new Map();
  for (const { id, text } of toCut) {
    const users = usersOf.get(id);
    if (users.length === 0) throw new Error(`No import() was found that leads to the shared module ${id}.`);
    const whole = `${byUsers.get(`${users}`)?.text ?? ''}${text.trimEnd()}\n`;
    byUsers.set(`${users}`, { users: new Set(users), text: whole, size: whole.length });
  }
  let pieces = [...byUsers.values()];
  for (let next = pieces; next; next = joinClosest(pieces, urgent)) pieces = next;
  return pieces.map(({ text, users }) => ({ text, users: [...users] }));
}
