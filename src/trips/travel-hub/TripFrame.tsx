import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { Screen } from '@/design-system/components/containers/Screen';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { useFrame } from '@/platform/frame';
import { ReravoZozHeader } from './header/ReravoZozHeader';

interface TripFrameProps extends PropsWithChildren {
  /** Code of the airport that the picture shows; none while the trip is not known. */
  destination?: string;
  hasMenu?: boolean;
  isPrevUpgrade?: boolean;
}

/** Below the status bar. */
const PICTURE_HEIGHT = 196;

/** Where the colours of the veil over the picture stand, from its top to its bottom. */
const VEIL_STOPS = [0, 0.3, 0.55, 0.8, 1] as const;

/** The screen of a trip: its destination as a picture that fades out below the header, which stays in place. */
export function TripFrame({ children, destination = '', ...header }: TripFrameProps) {
  const { top } = useSafeAreaInsets();
  const { width } = useFrame();
  const { Background0 } = useTheme().colors.Background;
  const height = PICTURE_HEIGHT + top;
  return (
    <Screen>
      {destination !== '' && (
        <Picture style={{ height }}>
          <Landscape airport={destination} width={width} height={height} />
          <Veil
            colors={[
              `${Background0}CC`,
              `${Background0}73`,
              `${Background0}80`,
              `${Background0}F2`,
              Background0,
            ]}
            locations={VEIL_STOPS}
          />
        </Picture>
      )}
      <ReravoZozHeader hasMenu={false} {...header} />
      {children}
    </Screen>
  );
}

const Picture = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
`;

const Veil = styled(LinearGradient)`
  position: absolute;
  inset: 0;
`;
