import { useQuery } from '@tanstack/react-query';
import type { ImageStyle, StyleProp } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { imageFiles } from './imageFiles';
import { Picture } from './Picture';

export interface PictureProps {
  /** An address, or a picture of the app itself. */
  source: number | { uri?: string };
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'contain' | 'cover';
  accessibilityLabel?: string;
  testID?: string;
}

interface CachedImageProps extends PictureProps {
  /** False where something else shows until the picture is there. */
  hasIndicator?: boolean;
}

/** A picture that is downloaded once per device. If it cannot be kept, it shows from its own address. */
export function CachedImage({ hasIndicator = true, ...props }: CachedImageProps) {
  const { source, style, testID } = props;
  const url = typeof source === 'object' && !source.uri?.startsWith('data:') ? (source.uri ?? '') : '';
  const { cachedUri, isLoading } = useCachedImage(url);
  if (!isLoading) return <Picture {...props} source={url ? { uri: cachedUri ?? url } : source} />;
  return (
    <View testID={testID} style={[style, styles.waiting]}>
      {hasIndicator && <ActivityIndicator size="small" aria-hidden />}
    </View>
  );
}

function useCachedImage(url: string) {
  const { data, isLoading } = useQuery({
    queryKey: ['cachedImage', url],
    queryFn: () => imageFiles.fetchImage(url),
    enabled: url !== '',
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
    retryOnMount: false,
    refetchOnReconnect: false,
  });
  return { cachedUri: data, isLoading };
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', justifyContent: 'center' } });
