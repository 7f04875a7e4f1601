interface Fiber {
  type: unknown;
  stateNode: unknown;
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: unknown;
}

const childrenOf = ({ child }: Fiber): Fiber[] => {
  const children: Fiber[] = [];
  for (let each = child; each; each = each.sibling) children.push(each);
  return children;
};
const all = (fiber: Fiber): Fiber[] => [fiber, ...childrenOf(fiber).flatMap(all)];
const rootOf = (fiber: Fiber): Fiber => (fiber.return ? rootOf(fiber.return) : fiber);

/** The views of a test don't know what stands in them; React does, of which only the tree under its root is up to date. */
export function textsIn(view: { _reactInternals: Fiber }): string[] {
  const { current } = rootOf(view._reactInternals).stateNode as { current: Fiber };
  const here = all(current).find(({ stateNode }) => stateNode === view);
  const texts = here ? all(here).filter(({ type }) => type === 'Text') : [];
  return texts.map((text) =>
    all(text)
      .map(({ memoizedProps }) => (typeof memoizedProps === 'string' ? memoizedProps : ''))
      .join(''),
  );
}
