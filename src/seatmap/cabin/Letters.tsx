import { StyleSheet, Text } from 'react-native';

export interface LettersProps {
  text: string;
  isSilent?: boolean;
  look: { color: string; fontFamily: string } & Record<
    'fontSize' | 'lineHeight' | 'left' | 'top' | 'width',
    number
  >;
}

/** A centred text at a fixed place and of a fixed size. */
export const Letters = ({ isSilent, look, text }: LettersProps) => (
  <Text aria-hidden={isSilent} allowFontScaling={false} style={[styles.letters, look]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  letters: { position: 'absolute', textAlign: 'center', pointerEvents: 'none' },
});
