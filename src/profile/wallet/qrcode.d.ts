/**
 * Lets the inner module's `create` be typed as the package's own.
 */
declare module 'qrcode/lib/core/qrcode' {
  export { create } from 'qrcode';
}
