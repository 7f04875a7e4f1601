import type { ImageRequireSource } from 'react-native';
import { Image, StyleSheet, View } from 'react-native';

/** A picture that takes the room that is left, whatever its own size. */
export const FillingPicture = ({ source }: { source: ImageRequireSource }) => (
  <View style={styles.room}>
    <Image source={source} style={styles.picture} resizeMode="cover" />
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
