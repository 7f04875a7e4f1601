import type { ThemeTree } from './themes';

declare module 'styled-components/native' {
  /** What styled parts receive as `theme`. */
  export interface DefaultTheme extends ThemeTree {}
}
