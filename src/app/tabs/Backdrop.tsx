import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { ImageRequireSource } from 'react-native';
import { Image, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { screenHeight } from '@/platform/device';

interface BackdropProps extends PropsWithChildren {
  picture: ImageRequireSource;
  testIDs?: { screen: string; picture: string; gradient: string };
}

/** How much of the screen's ground lies over the picture from its top down, as the last two digits of a colour. */
const VEIL = ['FF', 'EB', 'A6', '4D', '14', '00'] as const;
const VEIL_STOPS = [0, 0.08, 0.2, 0.34, 0.46, 0.56] as const;

/** A tab's screen over a picture that rises from the tab bar and fades out before it reaches the title. */
export function Backdrop({ children, picture, testIDs }: BackdropProps) {
  const { Background0 } = useTheme().colors.Background;
  const colors = VEIL.map((share) => Background0 + share) as [string, string, ...string[]];
  return (
    <Screen testID={testIDs?.screen} edges={['top']}>
      <Image testID={testIDs?.picture} source={picture} resizeMode="cover" style={styles.layer} aria-hidden />
      <LinearGradient
        testID={testIDs?.gradient}
        colors={colors}
        locations={VEIL_STOPS}
        style={styles.layer}
      />
      {children}
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const styles = StyleSheet.create({
  layer: { position: 'absolute', bottom: 0, width: '100%', height: 0.7 * screenHeight },
});
