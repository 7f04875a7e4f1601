/*
 * Runs the menu controller's hook under a dark theme on both phone systems and compares the
 * entries it returns, one with an image and one with attributes.
 */
import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import type { MenuAction } from './useContextMenuWithIconsController';
import { useContextMenuWithIconsController } from './useContextMenuWithIconsController';

const share: MenuAction = { id: 'SHARE', title: 'GENERAL_CLOSE', image: 'share' };
const remove: MenuAction = { id: 'REMOVE', title: 'GENERAL_CANCEL', attributes: { destructive: true } };

// Android expects black despite the dark theme, because the tint follows the device's colour
// scheme.
test.each([
  ['ios', {}],
  ['android', { imageColor: '#000000' }],
] as const)('on %s a menu gets translated entries with no more than they have', (os, colour) => {
  const system = jest.replaceProperty(Platform, 'OS', os);
  const { result } = renderHook(() => useContextMenuWithIconsController({ menuActions: [share, remove] }), {
    wrapper: ({ children }) => <ThemeScope name="dark">{children}</ThemeScope>,
  });
  expect(result.current.themeVariant).toBe('dark');
  // Strict equality tells an undefined key from an absent one: `image` must be there even when
  // undefined, `attributes` and `imageColor` must not.
  expect(result.current.actionsTransform).toStrictEqual([
    { id: 'SHARE', title: 'Close', image: 'share', ...colour },
    { id: 'REMOVE', title: 'Cancel', image: undefined, attributes: { destructive: true }, ...colour },
  ]);
  system.restore();
});
