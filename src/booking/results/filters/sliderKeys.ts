/** Lets a screen reader move a slider's thumb by a step. */
export const sliderKeys = (move: (steps: number) => void): object => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    move(nativeEvent.actionName === 'increment' ? 1 : -1),
});
