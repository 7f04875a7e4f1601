import { Switch } from 'react-native';
import styled from 'styled-components/native';
import { noteRelease } from '@/platform/reader';

export interface PlatformSwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled: boolean;
  /** Colours of the track. */
  trackColor: { false: string; true: string };
  accessibilityLabel?: string;
  testID?: string;
}

/** The phone's own switch, drawn small. */
export function PlatformSwitch(props: PlatformSwitchProps) {
  return (
    <SmallSwitch {...props} ios_backgroundColor={props.trackColor.false} onResponderRelease={noteRelease} />
  );
}

/* An iPhone's stands at the left by itself. The margin takes back the room that shrinking leaves at its right. */
const SmallSwitch = styled(Switch)`
  align-self: auto;
  transform: scale(0.6);
  margin-right: -10px;
`;
