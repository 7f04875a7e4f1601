import { fireEvent, screen, waitFor } from '@testing-library/react-native';

/** Presses a button as soon as it is there, at once: one that was found may have been drawn anew a moment later. */
export const press = (name: string | RegExp, role: 'button' | 'link' = 'button'): Promise<void> =>
  waitFor(() => void fireEvent.press(screen.getByRole(role, { name })));
