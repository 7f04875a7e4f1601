import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress, openAddress } from './links';

export interface WebPageProps {
  url: string;
  /** The page has come, or has failed to. */
  onLoadEnd: () => void;
  /** The page could not be shown. */
  onError: () => void;
}

/** A web page inside the app. Its links to anything but the web are handed to the phone, if the app allows them. */
export const WebPage = ({ url, ...events }: WebPageProps) =>
  isWebAddress(url) && (
    <WebView
      {...events}
      source={{ uri: url }}
      style={StyleSheet.absoluteFill}
      // The component hands every address that is not listed to the phone, unseen.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isWebAddress(request.url) || request.url.startsWith('about:')) return true;
        openAddress(request.url);
        return false;
      }}
      setSupportMultipleWindows={false}
    />
  );
