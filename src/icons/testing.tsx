/*
 * Renders an icon in a theme and flattens the result into a list that tests can search. `canvasOf`
 * and `coloursOf` take that list, and the first relies on the canvas standing at its head.
 */
import { render } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { ThemeScope } from '@/design-system/theme/ThemeScope';

export type ThemeName = ComponentProps<typeof ThemeScope>['name'];

/** For tests: all elements that an icon is drawn with, the canvas first. */
export function elementsOf(icon: ReactElement, theme: ThemeName = 'dark'): ReactTestRendererJSON[] {
  const { toJSON } = render(<ThemeScope name={theme}>{icon}</ThemeScope>);
  const below = (node: ReactTestRendererJSON): ReactTestRendererJSON[] => [
    node,
    ...(node.children ?? []).flatMap((child) => (typeof child === 'string' ? [] : below(child))),
  ];
  // An icon that renders nothing gives null and one with several roots an array; both end up as a
  // flat list.
  return [toJSON() ?? []].flat().flatMap(below);
}

/** Colours of the shapes, without those that only mask others. */
export function coloursOf(elements: ReactTestRendererJSON[]): string[] {
  const shapes = elements.filter(({ type }) => /Path|Rect|Circle|Line|Ellipse/.test(type));
  const brushes = shapes.flatMap(({ props }) =>
    (props.propList ?? []).flatMap((name: string) => (/^(fill|stroke)$/.test(name) ? [props[name]] : [])),
  );
  // The payload is a number with alpha on top, which the mask cuts off: 0xff020c41 becomes 20c41,
  // and padding restores the leading zero.
  const texts = brushes.flatMap((brush) =>
    typeof brush?.payload === 'number'
      ? [`#${(brush.payload & 0xffffff).toString(16).padStart(6, '0')}`]
      : [],
  );
  return [...new Set(texts)].filter((text) => text !== '#d9d9d9');
}

export const canvasOf = ([canvas]: ReactTestRendererJSON[]) =>
  canvas && [canvas.props.bbWidth, canvas.props.bbHeight];
