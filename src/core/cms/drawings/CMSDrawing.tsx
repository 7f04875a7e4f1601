import type { JsxAST, SvgProps, XmlAST } from 'react-native-svg';
import { parse, SvgAst } from 'react-native-svg';

/** A part of the drawing itself, or a photograph that it carries along. */
const OWN_ADDRESS = /^(#|data:image\/(png|jpeg|webp);)/;

/** The functions that fetch nothing: colours, transformations, and references within the drawing. */
const HARMLESS = /\b(rgba?|hsla?|matrix|translate|scale|rotate|skew)[XY]?\s*\(|\burl\(\s*['"]?#/gi;

/** A browser would read any other function, however it is spelt, as it likes. */
const staysInside = (name: string, value: unknown): boolean =>
  /href|src/i.test(name)
    ? OWN_ADDRESS.test(String(value))
    : !String(value).replace(HARMLESS, '').includes('(');

function withoutForeignParts(element: XmlAST): XmlAST {
  const props = Object.entries(element.props).filter(([name, value]) =>
    staysInside(name, name === 'style' ? element.styles : value),
  );
  const children = (element.children as (XmlAST | string)[]).map((child) =>
    typeof child === 'string' ? child : withoutForeignParts(child),
  );
  return { ...element, props: Object.fromEntries(props), children };
}

function read(xml: string): JsxAST | null {
  try {
    return parse(xml, withoutForeignParts);
  } catch {
    return null;
  }
}

/**
 * Draws an SVG text from outside, without whatever in it would make the device call another host. A text that is no
 * drawing draws nothing.
 */
export const CMSDrawing = ({ xml, ...props }: SvgProps & { xml: string }) => (
  <SvgAst ast={read(xml)} override={props} />
);
