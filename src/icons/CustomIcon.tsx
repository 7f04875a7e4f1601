import type { PropsWithChildren } from 'react';
import { Component, useContext } from 'react';
import { View } from 'react-native';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { AskedName } from './iconNames';
import { coreIcons } from './registry/coreIcons';
import type { NamedPictureProps } from './registry/NamedPicture';
import { NamedPicture } from './registry/NamedPicture';
import { useAllIcons } from './registry/useAllIcons';
import { waitingSize } from './registry/waitingSize';

interface Props<Name extends string> extends NamedPictureProps {
  name: AskedName<Name>;
  /** In the light theme, draws the icon as on dark ground. */
  forcedDarkColor?: boolean;
  /** In the dark theme, draws the icon as on light ground. */
  forcedLightColor?: boolean;
  // Parents hand these to whatever icon they hold; a named icon has no use for them.
  focused?: boolean;
}

/** Draws an icon by its name for the ground it lies on; a name that has no icon there draws nothing. */
export default function CustomIcon<Name extends string>(props: Props<Name>) {
  const { name, color, backgroundColor, width, height, forcedDarkColor, forcedLightColor, testID } = props;
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const isDark = isDarkTheme ? !forcedLightColor : Boolean(forcedDarkColor);

  const core = coreIcons[isDark ? 'dark' : 'light'].get(name);
  const all = useAllIcons(!core);
  const row = core ?? all?.[isDark ? 'DarkIcons' : 'LightIcons'].get(name);

  if (!row) return all ? null : <View style={waitingSize(name)} />;
  return (
    <IconBoundary>
      <NamedPicture row={row} isDark={isDark} {...{ color, backgroundColor, width, height, testID }} />
    </IconBoundary>
  );
}

/** Leaves the place of an icon that fails empty, so that the screen around it goes on. */
class IconBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
