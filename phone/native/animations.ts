/*
 * Keeps the graph of animated nodes that the app builds by tag and works out a view's props from
 * it when asked. The app drives it through the module's methods, which store nodes, values and
 * connections and call onChange, after which propsOf can be read again. Nothing is computed in
 * advance: valueAt walks from the node that is connected to a view back to the plain values.
 * Motions have no steps between, as a session timer sets the last value when their time is over. A
 * scrolled view feeds its offset in through follow.
 */
import type { Callback, Session } from './session';
import type { Props } from './view';

/**
 * The fields of all node types in one. Which of them are filled depends on type: input for sums
 * and products, the ranges for interpolation, and style, props and transforms for what ends at a
 * view.
 */
interface Config {
  type: string;
  value?: number;
  offset?: number;
  input?: number[];
  inputRange?: number[];
  outputRange?: (number | string)[];
  outputType?: string;
  extrapolateLeft?: string;
  extrapolateRight?: string;
  transforms?: { type: string; property: string; nodeTag: number; value: unknown }[];
  /**
   * Names of style props with the tags of the nodes that give their values, not the values
   * themselves.
   */
  style?: Record<string, number>;
  props?: Record<string, number>;
}
interface AnimatedNode {
  config: Config;
  value: number;
  offset: number;
  /**
   * The parent set by connectAnimatedNodes. Only an interpolation reads it, the other types name
   * their inputs in the config.
   */
  from?: number;
}
interface Motion {
  frames?: number[];
  toValue?: number;
  iterations?: number;
}

/** React Native's own animations, which run beside the app. Each is at its end as soon as its time is over. */
export interface Animations {
  module: Record<string, Callback | undefined>;
  /** What they make of a view's props. */
  propsOf(view: number): Props | undefined;
  /** Tells those that follow a scrolled view where it is now. */
  follow(view: number, offset: Record<string, number>): void;
  isMoving(): boolean;
}

/**
 * Finds the stretch of inputRange that holds the input and goes the same part of the way through
 * outputRange. With [0, 100, 200] to [0, 1, 0], an input of 150 lies halfway between 100 and 200
 * and gives 0.5. Outside of the range the nearest stretch is continued, so 250 gives -0.5, unless
 * "clamp" holds the input at the edge.
 */
function between(input: number, { extrapolateLeft, extrapolateRight, ...config }: Config): number | string {
  const { inputRange = [], outputRange = [], outputType } = config;
  const [first = 0] = inputRange;
  const end = inputRange.at(-1) ?? 0;
  let at = input;
  if (extrapolateLeft === 'clamp') at = Math.max(first, at);
  if (extrapolateRight === 'clamp') at = Math.min(end, at);
  // The first edge is passed over because a stretch needs an edge on its left. An input beyond the
  // last edge finds none and takes the last stretch.
  const found = inputRange.findIndex((edge, index) => index > 0 && at <= edge);
  const upper = found < 0 ? inputRange.length - 1 : found;
  const [left = 0, right = 0] = inputRange.slice(upper - 1, upper + 1);
  const [low = 0, high = 0] = outputRange.slice(upper - 1, upper + 1);
  // Two equal edges would divide by zero.
  const part = left === right ? 0 : (at - left) / (right - left);
  // Colors aren't mixed: the nearer one is taken, and the lower one at exactly one half.
  if (outputType === 'color') return part > 0.5 ? high : low;
  if (typeof low === 'number') return low + part * (Number(high) - low);
  // For strings with a unit: halfway from "0deg" to "90deg" is "45deg", with the unit taken from
  // the lower end.
  const [from, to] = [Number.parseFloat(low), Number.parseFloat(String(high))];
  return `${from + part * (to - from)}${low.replace(/^[-\d.]+/, '')}`;
}

export function createAnimations(session: Session, onChange: () => void): Animations {
  const nodes = new Map<number, AnimatedNode>();
  const nodeOfView = new Map<number, number>();
  const followers = new Map<number, { animatedValueTag: number; nativeEventPath: string[] }[]>();
  const motions = new Map<number, { timer: number; onEnd: Callback }>();

  const numbers = (tags: number[] = []): number[] => tags.map((tag) => Number(valueAt(tag)));

  // Works a node out anew at each call, inputs first, so a changed value reaches all that depend
  // on it. An unknown tag gives undefined, which becomes NaN where a number is needed.
  function valueAt(tag: number): unknown {
    const node = nodes.get(tag);
    if (!node) return undefined;
    const { config, from = 0 } = node;
    const [first = 0, ...others] = numbers(config.input);
    const named = (tags: Record<string, number> = {}): Props =>
      Object.fromEntries(Object.entries(tags).map(([name, each]) => [name, valueAt(each)]));
    switch (config.type) {
      case 'value':
        return node.value + node.offset;
      case 'interpolation':
        return between(Number(valueAt(from)), config);
      case 'addition':
        return others.reduce((sum, value) => sum + value, first);
      case 'subtraction':
        return others.reduce((rest, value) => rest - value, first);
      case 'multiplication':
        return others.reduce((product, value) => product * value, first);
      case 'division':
        return others.reduce((rest, value) => rest / value, first);
      case 'transform':
        return config.transforms?.map(({ nodeTag, property, type, value }) => ({
          [property]: type === 'animated' ? valueAt(nodeTag) : value,
        }));
      case 'style':
        return named(config.style);
      // A view's props are flat here: the entries of style are spread among the others and win
      // over one of the same name.
      case 'props': {
        const { style, ...props } = named(config.props);
        return { ...props, ...(style as Props) };
      }
      default:
        session.report('animation', `The phone fakes no animated node "${config.type}"`);
        return undefined;
    }
  }

  // onChange is called even when the tag is unknown.
  const change = (tag: number, fields: Partial<AnimatedNode>): void => {
    const node = nodes.get(tag);
    if (node) Object.assign(node, fields);
    onChange();
  };

  const module: Record<string, Callback | undefined> = {
    // Android has it, behind a switch that is off.
    queueAndExecuteBatchedOperations: undefined,
    startOperationBatch: () => undefined,
    finishOperationBatch: () => undefined,
    createAnimatedNode: (tag: number, config: Config) =>
      void nodes.set(tag, { config, value: config.value ?? 0, offset: config.offset ?? 0 }),
    updateAnimatedNodeConfig: (tag: number, config: Config) => change(tag, { config }),
    connectAnimatedNodes: (parent: number, child: number) => change(child, { from: parent }),
    disconnectAnimatedNodes: () => undefined,
    connectAnimatedNodeToView(tag: number, view: number) {
      nodeOfView.set(view, tag);
      onChange();
    },
    // After a render the next node is connected before the last one goes.
    disconnectAnimatedNodeFromView(tag: number, view: number) {
      if (nodeOfView.get(view) === tag) nodeOfView.delete(view);
    },
    restoreDefaultValues: () => undefined,
    setAnimatedNodeValue: (tag: number, value: number) => change(tag, { value }),
    setAnimatedNodeOffset: (tag: number, offset: number) => change(tag, { offset }),
    // Moves the offset into the value. Their sum stays, so nothing jumps: 30 and 12 become 42 and
    // 0.
    flattenAnimatedNodeOffset(tag: number) {
      const { offset = 0, value = 0 } = nodes.get(tag) ?? {};
      change(tag, { value: value + offset, offset: 0 });
    },
    // The opposite way: 30 and 12 become 0 and 42.
    extractAnimatedNodeOffset(tag: number) {
      const { offset = 0, value = 0 } = nodes.get(tag) ?? {};
      change(tag, { value: 0, offset: value + offset });
    },
    getValue: (tag: number, callback: Callback) => session.answer(callback, valueAt(tag)),
    startListeningToAnimatedNodeValue: () => undefined,
    stopListeningToAnimatedNodeValue: () => undefined,
    startAnimatingNode(id: number, tag: number, { frames, iterations, toValue }: Motion, onEnd: Callback) {
      // An endless motion is never entered, so isMoving doesn't stay true for good and its onEnd
      // isn't called.
      if (iterations === -1) return;
      const end = (): void => {
        // Removed first, so that isMoving no longer counts this motion when onChange and onEnd
        // run.
        motions.delete(id);
        const value = toValue ?? nodes.get(tag)?.value ?? 0;
        change(tag, { value });
        onEnd(session.own({ finished: true, value }));
      };
      // Each frame counts 16 ms, so 30 frames end after 480. A motion without frames, such as a
      // spring given by its numbers, gets 300.
      motions.set(id, { timer: session.startTimer(end, frames ? frames.length * 16 : 300), onEnd });
    },
    // The value stays what it was before the start, as it changes only at the end. A motion that
    // has ended is no longer in the map, so its onEnd isn't called twice.
    stopAnimation(id: number) {
      const motion = motions.get(id);
      if (!motion) return;
      motions.delete(id);
      session.stopTimer(motion.timer);
      session.answer(motion.onEnd, session.own({ finished: false }));
    },
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    addAnimatedEventToView: (view: number, _event: string, mapping) =>
      void followers.set(view, [...(followers.get(view) ?? []), mapping]),
    removeAnimatedEventFromView: (view: number) => void followers.delete(view),
    addListener: () => undefined,
    removeListeners: () => undefined,
  };

  return {
    module,
    propsOf(view) {
      const tag = nodeOfView.get(view);
      return tag === undefined ? undefined : (valueAt(tag) as Props);
    },
    follow(view, offset) {
      // With the path ["contentOffset", "y"] and an offset of { x: 0, y: 120 }, the node's value
      // becomes 120.
      for (const { animatedValueTag, nativeEventPath } of followers.get(view) ?? []) {
        const [field, side = ''] = nativeEventPath;
        if (field === 'contentOffset') change(animatedValueTag, { value: offset[side] });
      }
    },
    isMoving: () => motions.size > 0,
  };
}
