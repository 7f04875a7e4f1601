import styled from 'styled-components/native';
import { Spinning } from '@/design-system/components/loaders/Spinning';
import CustomIcon from '@/icons/CustomIcon';

const icons = {
  alert: 'SystemControlsError24',
  success: 'SystemControlsCheck24',
  'success-green': 'SystemControlsCheckcircle24',
  warning: 'SystemControlsWarning24',
  info: 'SystemControlsInfo24',
  notification: 'SystemControlsNotification24',
  'no-internet': 'SystemControlsNowifi24',
  copy: 'SystemControlsCopy16',
  'arrow-right': 'SystemControlsChevronright16',
  'pull-to-refresh': 'SystemControlsPulltorefresh16',
  refresh: 'SystemControlsRefresh16',
  refreshing: 'SystemControlsPreloader16',
  refreshed: 'SystemControlsCheck16',
  call: 'SystemControlsCustomersupport24',
} as const;

export type ToastIconType = keyof typeof icons;

interface ToastIconProps {
  iconType: ToastIconType;
  /** The icon's own colour unless given. */
  color?: string;
}

/** An icon of a toast, in a box that stays when there is no such icon. */
export function ToastIcon({ iconType, color }: ToastIconProps) {
  const icon = <CustomIcon name={icons[iconType]} color={color} />;
  return <IconContainer>{iconType === 'refreshing' ? <Spinning>{icon}</Spinning> : icon}</IconContainer>;
}

/** As high as the large icons, so that a small one stands on the first line of text too. */
export const IconContainer = styled.View`
  min-height: 24px;
  align-items: center;
  justify-content: center;
`;
